import { injectViewId } from '@platform/react/injectViewId'
import { StyleSheet, View } from 'react-native'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Colors, useTheme } from '../../../kit/theme'

/** Overlay with a tick, for a selected photo. */
export function SelectedMark({ id }: { id: string }) {
  const { colors } = useTheme()
  return (
    <View style={[styles.overlay, { borderColor: colors.primary }]}>
      <View {...injectViewId(id)} style={[styles.circle, { backgroundColor: colors.primary }]}>
        <IconDorvelle name={IconDorvelle.icons.Check} style={styles.icon} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, borderWidth: 3, borderRadius: 8, pointerEvents: 'none' },
  circle: {
    position: 'absolute',
    top: 4,
    right: 4,
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12
  },
  icon: { fontSize: 16, color: Colors.white }
})
