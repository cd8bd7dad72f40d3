import { useReturnToApp } from '@platform/app/useReturnToApp'
import { Icon } from '@vimble/packages/kelvaro'
import { BadgeCount } from '@vimble/packages/kelvaro/Badge'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBraze } from '../../base/contexts/useBraze'
import { useLocalize } from '../../base/contexts/useLocalize'
import { logFailure } from '../../base/logging/logFailure'
import { useStore } from '../../stores/StoreProvider'
import { NotificationIcon } from '../icons/NotificationIcon'
import { Touchable } from '../press/Touchable'

interface NotificationDashIconProps {
  onPressNotification?: () => void
}

/** How long to wait after a failed refresh of the notifications before trying again, in ms. */
const retryDelay = 60_000

/** Bell icon on the dashboard, for agents who have access to the notification centre. */
export const NotificationDashIcon = observer((props: NotificationDashIconProps) => {
  const { features } = useStore()
  return features.data.DORVELLE_NOTIFICATION_CENTER ? <Bell {...props} /> : null
})

function Bell({ onPressNotification }: NotificationDashIconProps) {
  const { notificationBadge = 0, refreshCards } = useBraze()
  const { formatMessage } = useLocalize()
  const failedAt = useRef(Number.NEGATIVE_INFINITY)
  const count = useCallback(() => {
    if (Math.abs(Date.now() - failedAt.current) < retryDelay) return
    refreshCards().catch(error => {
      failedAt.current = Date.now()
      logFailure('Error while refreshing the notifications', error)
    })
  }, [refreshCards])
  useEffect(count, [count])
  useReturnToApp(count)

  return (
    <View testID="notification-dash" style={styles.container}>
      <Touchable
        testID="notification-icon"
        accessibilityLabel={formatMessage({ id: 'common.notifications' })}
        hitSlop={12}
        onPress={onPressNotification}
      >
        <Icon icon={NotificationIcon} width={24} height={24} />
      </Touchable>
      {notificationBadge > 0 && (
        <View style={styles.badge}>
          <BadgeCount testID="badge-count" count={notificationBadge} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  container: { marginHorizontal: 8 },
  badge: { position: 'absolute', bottom: 16, left: 14, pointerEvents: 'none' }
})
