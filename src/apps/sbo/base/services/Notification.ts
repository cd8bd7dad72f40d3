/** The phone's notifications. There are no push notifications yet, and nobody has to allow any. */
export const Notification = {
  isNotificationPermissionGranted: async (): Promise<boolean> => true
}
