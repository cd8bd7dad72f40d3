export const upgrade = {
  upgrade_title: 'Let buyers see more of you',
  upgrade_description: 'With a larger package, your profile also shows your listings, skills and transactions.',
  upgrade_learn_more: 'Learn more',
  upgrade_btn_title: 'Upgrade',
  upgrade_screen_title: 'Upgrade your package',
  upgrade_lacks_feature: '“{{feature}}” isn’t part of your package yet.',
  upgrade_lacks_more: 'Your package comes with a short profile.',
  upgrade_ask_manager: 'Your account manager knows which package suits you, and what it costs.',
  upgrade_ask_care: 'Customer care knows which package suits you, and what it costs.',
  upgrade_customer_care: 'Customer care',
  upgrade_call: 'Call',
  upgrade_write: 'Send an email'
}
