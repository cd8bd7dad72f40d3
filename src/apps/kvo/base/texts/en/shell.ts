/** Texts of overlays that can appear above any screen, and of the sign-in. */
export const shell = {
  'common.refresh': 'Refresh',
  'common.cancel': 'Cancel',
  'common.submit': 'Submit',
  'common.skip': 'Skip',

  'force_update.title': 'Time for an update',
  'force_update.description':
    'This version no longer works with Dorvelle. Get the new one and carry on where you left off.',
  'force_update.update': 'Update now',

  'feedbacks.lcv3.title': 'How was posting this listing?',
  'feedbacks.lcv3.subtitle': 'Tell us what worked and what didn’t',
  'feedbacks.lcv3.message.success': 'Thanks for your feedback',

  'login.change_language': 'Change language',
  'login.network_unavailable': 'Your connection dropped',
  'login.unsupported_account_type': 'This type of account can’t use the app. Get in touch if that seems wrong.'
} as const
