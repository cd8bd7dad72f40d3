export const VERIFIED_AGENTS_VIEWS_IDS = {
  HEADER: {
    CONTAINER: 'va_header_container',
    BACK_BUTTON: 'va_header_back_button',
    TITLE_TEXT: 'va_header_title_text'
  },
  FOOTER: {
    CONTAINER: 'va_footer_container',
    INFO_TEXT: 'va_footer_info_text',
    LINK_TEXT: 'va_footer_link_text',
    BUTTON: 'va_footer_button',
    BUTTON_TEXT: 'va_footer_button_text',
    SPINNER: 'va_footer_spinner'
  },
  LICENSE_VERIFICATION: {
    CONTAINER: 'license_verification_container',
    TITLE_TEXT: 'license_verification_title_text',
    DESCRIPTION_TEXT: 'license_verification_description_text',
    INPUT_FIELD: 'license_verification_input_field',
    ERROR_TEXT: 'license_verification_error_text',
    INFO_TEXT: 'license_verification_info_text',
    PROFILE_CARD_CONTAINER: 'profile-section-container',
    PROFILE_CARD_TITLE: 'profile-section-title',
    PROFILE_CARD_IMAGE_CONTAINER: 'profile-section-image-container',
    PROFILE_CARD_IMAGE: 'profile-section-image',
    PROFILE_CARD_INFO: 'profile-section-info',
    PROFILE_CARD_AGENT_NAME: 'profile-section-agent-name',
    PROFILE_CARD_AGENCY_NAME: 'profile-section-agency-name',
    PROFILE_VERIFICATION_TEXT: 'profile-section-verification-text',
    PROFILE_KELVARO_LOGO: 'profile-section-kelvaro-logo',
    PROFILE_SBO_LOGO: 'profile-section-sbo-logo',
    LICENSE_MODAL_CONTAINER: 'license_modal_container',
    LICENSE_MODAL_LIST: 'verified_agent_license_modal_list',
    LICENSE_MODAL_ITEM: 'verified_agent_license_modal_item',
    LICENSE_MODAL_ITEM_TEXT: 'verified_agent_license_modal_item_text'
  },
  OTP_VERIFICATION: {
    CONTAINER: 'otp_verification_container',
    SENT_MESSAGE_TEXT: 'otp_verification_sent_message_text',
    INPUT_TITLE_TEXT: 'otp_verification_input_title_text',
    INPUT_FIELD: 'otp_verification_input_field',
    ERROR_TEXT: 'otp_verification_error_text',
    DIDNT_RECEIVE_TEXT: 'otp_verification_didnt_receive_text',
    RESEND_BUTTON_TEXT: 'otp_verification_resend_button_text'
  },
  VERIFIED_SUCCESS: {
    CONTAINER: 'verified_success_container',
    CONGRATULATIONS_TEXT: 'verified_success_congratulations_text',
    CONGRATULATIONS_SUBTEXT: 'verified_success_congratulations_subtext',
    BENEFITS_TITLE_TEXT: 'verified_success_benefits_title_text',
    BENEFIT_TITLE: 'verified_success_benefit_title',
    BENEFIT_DESCRIPTION: 'verified_success_benefit_description'
  }
} as const
