/** Placeholder that always reports notifications as allowed, because the app has no push notifications yet. */
export const Notification = {
  isNotificationPermissionGranted: async (): Promise<boolean> => true
}
