export const en = {
  'more.title': 'More',
  'more.ad_credit_report': 'Ad-credit report',
  'more.billing_receipts': 'Billing receipts',
  'more.notifications': 'Notifications',
  'more.help': 'Help',
  'more.language': 'Language',
  'more.sign_out': 'Sign out',
  'more.sign_out_question': 'Sign out?',
  'more.sign_out_description': 'You will need your password to sign in again.',
  'listings.until': 'until'
}
