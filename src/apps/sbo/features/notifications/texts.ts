/**
 * English texts for the notification list, the hint above it and the permission prompt. The text
 * notification_unread isn't displayed: it is the accessible label of the green dot on a row.
 */
export const texts = {
  allow_notifications: 'Allow notifications',
  allow_notifications_description: 'Notifications from this app are turned off on your phone.',
  no_notifications_description: 'News about your listings and your package will appear here.',
  no_notifications_title: 'No notifications yet',
  notification_permission_prompt_description:
    'Allow notifications to hear right away about new enquiries and listings that are ending soon.',
  notification_permission_prompt_negative_button: 'Not now',
  notification_permission_prompt_positive_button: 'Open settings',
  notification_permission_prompt_title: 'Never miss an enquiry',
  notification_unread: 'New'
} as const
