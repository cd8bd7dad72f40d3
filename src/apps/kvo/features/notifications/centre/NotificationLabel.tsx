import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { StyleSheet } from 'react-native'

/** Label with the category of a notification. */
export function NotificationLabel({ label }: { label?: string }) {
  if (!label) return null
  return (
    <Text
      {...injectViewId(`notification-label-${label}`)}
      typography="caption/m"
      numberOfLines={1}
      style={label === 'important' ? styles.important : styles.other}
    >
      {label.toUpperCase()}
    </Text>
  )
}

const styles = StyleSheet.create({ important: { color: '#C20000' }, other: { color: '#475569' } })
