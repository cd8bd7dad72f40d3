import { injectViewId } from '@platform/react/injectViewId'
import { AnnotationBubbleCheckOutline } from '@vimble/icons/AnnotationBubbleCheckOutline'
import { DeleteRemoveGarbageWasteTrashCanOutline } from '@vimble/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import { Icon, Text } from '@vimble/packages/kelvaro'
import { StyleSheet } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Touchable } from '../../../kit/press/Touchable'
import { CentreSheet } from './CentreSheet'

export enum NotificationActionType {
  Read = 'READ',
  Unread = 'UNREAD'
}

interface NotificationActionBottomSheetProps {
  isVisible: boolean
  notificationId: string
  scenario: NotificationActionType
  onClose: () => void
  onMarkAsRead: (id: string) => void
  onDelete: (id: string) => void
}

/** Bottom sheet with the same actions as the swipe gestures, for agents who don't swipe. */
export function NotificationActionBottomSheet({
  isVisible,
  notificationId,
  scenario,
  onClose,
  onMarkAsRead,
  onDelete
}: NotificationActionBottomSheetProps) {
  const { formatMessage } = useLocalize()
  const entries = [
    {
      id: 'notification-action-read',
      text: 'notifications.mark_as_read',
      icon: AnnotationBubbleCheckOutline,
      action: onMarkAsRead,
      isAvailable: scenario === NotificationActionType.Unread
    },
    {
      id: 'notification-action-delete',
      text: 'notifications.delete_notification',
      icon: DeleteRemoveGarbageWasteTrashCanOutline,
      action: onDelete,
      isAvailable: true
    }
  ] as const
  return (
    <CentreSheet isOpen={isVisible} onClose={onClose}>
      {entries
        .filter(({ isAvailable }) => isAvailable)
        .map(({ id, text, icon, action }) => (
          <Touchable
            key={id}
            {...injectViewId(id)}
            style={styles.entry}
            onPress={() => {
              action(notificationId)
              onClose()
            }}
          >
            <Icon icon={icon} />
            <Text typography="body/s">{formatMessage({ id: text })}</Text>
          </Touchable>
        ))}
    </CentreSheet>
  )
}

const styles = StyleSheet.create({ entry: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 } })
