/** Texts that belong to no single feature. */
export const en = {
  and: 'and',
  back: 'Back',
  build_template: 'Build {build}',
  cancel: 'Cancel',
  close: 'Close',
  confirmation: 'Confirmation',
  error_reason_general: 'Something went wrong. Please try again.',
  error_title: 'We could not load this page',
  error_title_sorry: 'Sorry',
  feature: 'Featured',
  headline_error_racist_words: 'Race related or other unacceptable words detected. Remove the words to continue.',
  language_code: 'en-GB',
  no: 'No',
  offline_alert_description:
    'Note: The time your listing spends offline will not be reimbursed. Days remaining for an upgrade or standard listing will continue to be consumed.',
  ok: 'OK',
  premium: 'Premium',
  reactivate_expired_alert_description:
    'Please note, if you choose to reactivate this property it will be treated as a new listing.',
  try_again: 'Try again',
  update: 'Update',
  version_template: 'Version {version}',
  yes: 'Yes'
}
