/** Words that many screens share. */
export const common = {
  'common.back': 'Back',
  'common.close': 'Close',
  'common.ok': 'OK',
  'common.done': 'Done',
  'common.next': 'Next',
  'common.apply': 'Apply',
  'common.search': 'Search',
  'common.get_started': 'Get started',
  'common.hello': 'Hello',
  'common.hello_name': 'Hello, {name}',
  'common.minus': 'Less',
  'common.notifications': 'Notifications',
  'common.plus': 'More',
  'common.your_profile': 'Your profile',
  'common.required_field': 'Please fill this in',
  'common.error': 'That didn’t work',
  'common.unexpected_error': 'Something went wrong. Please try again.',
  'common.not_changed_offline': 'You’re offline. Nothing was changed. Please try again once you’re connected.',
  'common.change_unknown': 'We can’t confirm yet whether this was changed. Please check again in a moment.',

  'global_loader.close_alert_title': 'This is taking longer than usual. Tap OK to stop waiting.'
} as const
