import { injectViewId } from '@platform/react/injectViewId'
import { PulsingView } from '@vimble/placeholder/PulsingView'
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTheme } from '../../../kit/theme'

/** Top of the placeholder's first paragraph, and the offset from each paragraph to the next. */
const [first, step] = [186, 150]

export function LeadDetailPlaceholder() {
  const { colors } = useTheme()
  const { width, height } = useWindowDimensions()
  const { top } = useSafeAreaInsets()
  const half = (width - 16) / 2
  const shapes: ViewStyle[] = [
    { top: 8, left: 0, width: 40, height: 40, borderRadius: 20 },
    { top: 4, left: 52, width: half + 30, height: 23 },
    { top: 35, left: 52, width: half + 80, height: 20 },
    { top: 0, right: 0, width: 60, height: 60, borderRadius: 30 }
  ]
  for (let paragraphTop = first; paragraphTop < first + 5 * step; paragraphTop += step) {
    shapes.push({ top: paragraphTop, width: half, height: 23, borderRadius: 8 })
    shapes.push({ top: paragraphTop + 40, width: '80%', height: 80, borderRadius: 8 })
  }
  return (
    <PulsingView
      {...injectViewId('lead-details-placeholder')}
      isGlowing
      to={1}
      style={[styles.frame, { width: width - 16, height: height - top, marginTop: top }]}
    >
      {shapes.map(shape => (
        <View
          key={`${shape.top}-${shape.width}`}
          style={[styles.shape, { backgroundColor: colors.placeholderBackground }, shape]}
        />
      ))}
    </PulsingView>
  )
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center', overflow: 'hidden' },
  // Limits the width, so that the grey text lines don't overlap the circle on the right.
  shape: { position: 'absolute', maxWidth: '80%' }
})
