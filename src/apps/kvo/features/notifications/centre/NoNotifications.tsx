import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { Image } from '@vimble/packages/kelvaro/Image'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { thumbsup } from '../../../kit/images/notices'

export function NoNotifications() {
  const { formatMessage } = useLocalize()
  return (
    <View {...injectViewId('no-notifications')} style={styles.page}>
      <View style={styles.content}>
        <Image source={thumbsup} contentFit="contain" style={styles.picture} />
        <Text {...injectViewId('no-notification-description')} typography="label/l" style={styles.text}>
          {formatMessage({ id: 'notifications.none' })}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { height: '80%', alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 16 },
  picture: { width: 120, height: 120 },
  text: { textAlign: 'center' }
})
