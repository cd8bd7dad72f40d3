/** There are no push notifications yet, so no permission is needed. */
export const Notification = {
  isNotificationPermissionGranted: async (): Promise<boolean> => true
}
