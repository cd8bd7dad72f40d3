import type { Glyph } from '@vimble/icon/Glyph'
import { useVimble } from '@vimble/packages/agent-profile'
import { RoundButton } from '@vimble/packages/agent-profile/Button'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

export interface MapControl {
  id: string
  icon: Glyph
  /** Accessibility label. */
  label: string
  onPress: () => void
}

interface MapControlsProps {
  controls?: readonly MapControl[]
  style?: StyleProp<ViewStyle>
}

export function MapControls({ controls, style }: MapControlsProps) {
  const { spacing } = useVimble()
  if (!controls) return null
  return (
    <View style={[styles.column, { gap: spacing('x3') }, style]}>
      {controls.map(({ id, icon: Icon, label, onPress }) => (
        <RoundButton
          key={id}
          type="primary"
          appearance="light"
          aria-label={label}
          testID={`map-${id}`}
          onPress={onPress}
        >
          <Icon width={24} height={24} />
        </RoundButton>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ column: { alignItems: 'center', justifyContent: 'center' } })
