/*
 * Builds the tab's icon and unread badge from the count shared through NotificationsProvider;
 * pressing the tab sets that count to 0.
 */
import type { BarItem, BarItemState } from '../../kit/Feature'
import { Icon } from '../../kit/icons/Icon'
import { useNotificationBadge } from './NotificationsProvider'

export function useNotificationsBarItem({ color }: BarItemState): BarItem {
  const { notificationBadge, setNotificationBadge } = useNotificationBadge()
  return {
    icon: <Icon iconName="notifications" style={{ fontSize: 24, color }} />,
    badge: notificationBadge,
    onPress: () => setNotificationBadge(0)
  }
}
