import { injectViewId } from '@platform/react/injectViewId'
import { allIcons } from '@vimble/icons/allIcons'
import { NotificationBellActivityFill } from '@vimble/icons/NotificationBellActivityFill'
import { Icon } from '@vimble/packages/kelvaro'
import { BadgeDot } from '@vimble/packages/kelvaro/Badge'
import { Image } from '@vimble/packages/kelvaro/Image'
import { StyleSheet, View } from 'react-native'

interface NotificationIconProps {
  /** Icon name or image URL. Anything else shows a bell. */
  icon?: string
  notRead: boolean
}

const isAddress = (icon: string) => icon.startsWith('http')

export const NotificationIcon = ({ icon = '', notRead }: NotificationIconProps) => (
  <View style={styles.frame}>
    {isAddress(icon) ? (
      <Image
        {...injectViewId('notification-icon-image')}
        // Show SVGs as images, too: as part of the page, they could run scripts.
        source={icon.endsWith('.svg') ? `${icon}?preserveAspectRatio=xMidYMid meet` : icon}
        contentFit="contain"
        style={styles.picture}
      />
    ) : (
      <Icon icon={Object.hasOwn(allIcons, icon) ? allIcons[icon]! : NotificationBellActivityFill} />
    )}
    {notRead && <BadgeDot {...injectViewId('notification-unread')} style={styles.dot} />}
  </View>
)

const styles = StyleSheet.create({
  frame: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 48, height: 48 },
  dot: { position: 'absolute', top: 8, right: 8 }
})
