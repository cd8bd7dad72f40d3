/** Words that many screens share. */
export const common = {
  'common.back': 'Back',
  'common.close': 'Close',
  'common.ok': 'OK',
  'common.done': 'Done',
  'common.next': 'Next',
  'common.required_field': 'Please fill this in',

  'global_loader.close_alert_title': 'This is taking longer than usual. Press OK to stop waiting.'
}
