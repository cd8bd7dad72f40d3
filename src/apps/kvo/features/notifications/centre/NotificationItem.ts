/** One row of the notification centre. */
export interface NotificationItem {
  id: string
  notRead: boolean
  clicked: boolean
  viewed: boolean
  /** The name of an icon, or the address of a picture. */
  icon?: string
  label?: string
  title: string
  description: string
  /** In seconds. */
  created: number
  callToAction?: { label: string; onPress: () => void }
}
