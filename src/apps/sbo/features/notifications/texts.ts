export const texts = {
  allow_notifications: 'Allow notifications',
  allow_notifications_description: 'Your phone does not show notifications of this app.',
  no_notifications_description: 'What we tell you about your listings and your package appears here.',
  no_notifications_title: 'No notifications yet',
  notification_permission_prompt_description:
    'Allow notifications, and you hear at once of new enquiries and of listings that end soon.',
  notification_permission_prompt_negative_button: 'Not now',
  notification_permission_prompt_positive_button: 'Open settings',
  notification_permission_prompt_title: 'Never miss an enquiry',
  notification_unread: 'New'
} as const
