import type { Glyph } from '@vimble/icon/Glyph'
import { IconButton } from '@vimble/packages/listing-creation/Button'
import { StyleSheet } from 'react-native'

interface HeaderButtonProps {
  icon: Glyph
  label: string
  onPress: () => void
}

export const HeaderButton = ({ icon: Icon, label, onPress }: HeaderButtonProps) => (
  <IconButton type="tertiary" aria-label={label} onPress={onPress} style={styles.button}>
    <Icon />
  </IconButton>
)

// The touch area is larger than the icon, but takes up no more space.
const styles = StyleSheet.create({ button: { width: 40, height: 40, margin: -8 } })
