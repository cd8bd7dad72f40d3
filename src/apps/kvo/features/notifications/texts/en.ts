/**
 * Maps the message ids of the notification centre to their English texts. `as const` gives the
 * keys literal types, and the Thai table demands the same keys, so a key added here must be
 * translated there before the code compiles.
 */
export const en = {
  'notifications.all': 'All',
  'notifications.unread': 'Unread',
  'notifications.none': "You're all caught up!",
  'notifications.options': 'Options for “{title}”',
  'notifications.read': 'Read',
  'notifications.delete': 'Delete',
  'notifications.mark_as_read': 'Mark as read',
  'notifications.delete_notification': 'Delete notification',
  'notifications.not_saved': 'That couldn’t be saved. Please try again.',

  'notifications.onboarding.read': 'Swipe right to mark as read.',
  'notifications.onboarding.delete': 'Swipe left to delete notification.',

  'notifications.age.s': '{count}s',
  'notifications.age.m': '{count}m',
  'notifications.age.h': '{count}h',
  'notifications.age.d': '{count}d'
} as const
