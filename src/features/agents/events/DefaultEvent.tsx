import { CalendarDaysOutline } from '@vimble/icons/CalendarDaysOutline'
import { Icon, Surface } from '@vimble/packages/agent-profile'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

/** Placeholder for an event without an image. */
export const DefaultEvent = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Surface backgroundColor="fill/inactive/primary" style={[styles.picture, style]}>
    <Icon icon={CalendarDaysOutline} width={48} height={48} color="icon/active/primary" />
  </Surface>
)

const styles = StyleSheet.create({ picture: { alignItems: 'center', justifyContent: 'center' } })
