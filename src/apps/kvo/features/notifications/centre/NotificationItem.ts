/** One row of the notification centre. */
export interface NotificationItem {
  id: string
  notRead: boolean
  clicked: boolean
  viewed: boolean
  /** Icon name or image URL. */
  icon?: string
  label?: string
  title: string
  description: string
  /** Unix time in seconds. */
  created: number
  callToAction?: { label: string; onPress: () => void }
}
