export const VERIFIED_AGENT_CARD_IDS = {
  CONTAINER: 'verified_agent_card_container',
  ICON: 'verified_agent_card_icon',
  TITLE_TEXT: 'verified_agent_card_title_text',
  DESCRIPTION_TEXT: 'verified_agent_card_description_text',
  ACTION_BUTTON: 'verified_agent_card_action_button',
  CHEVRON_ICON: 'verified_agent_card_chevron_icon',
  FOOTER_CONTAINER: 'verified_agent_card_footer_container',
  FOOTER_TEXT: 'verified_agent_card_footer_text',
  INFO_ICON: 'verified_agent_card_info_icon'
} as const
