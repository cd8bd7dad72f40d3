export const en = {
  'account_manager.title': 'Your account manager',
  'account_manager.customer_care': 'Customer care',
  'account_manager.copy': 'Copy',
  'account_manager.copy_detail': 'Copy {detail}',
  'account_manager.copied': 'Copied',
  'pack_upgrade.title': 'Upgrade your package',
  'pack_upgrade.description': 'With a larger package you also get:',
  'pack_upgrade.learn_more': 'How an upgrade works',
  'pack_upgrade.contact': 'Contact your account manager'
} as const
