import { Animated, StyleSheet, View } from 'react-native'
import { Colors } from '../../../kit/styles/Colors'
import type { Slide } from './SLIDE_INFO'
import { usePageWidth } from './usePageWidth'

interface ScrollIndicatorProps {
  /** Scroll offset of the slides. */
  scrollX: Animated.Value
  listData: readonly Slide[]
}

/** A dot for each slide. The current one is darker. */
export function ScrollIndicator({ scrollX, listData }: ScrollIndicatorProps) {
  const pageWidth = usePageWidth()
  return (
    <View style={styles.row}>
      {listData.map(({ id }, index) => {
        const backgroundColor = scrollX.interpolate({
          inputRange: [index - 1, index, index + 1].map(page => page * pageWidth),
          outputRange: [Colors.separator, Colors.badgeGray, Colors.separator],
          extrapolate: 'clamp'
        })
        return <Animated.View key={id} style={[styles.dot, { backgroundColor }]} />
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingBottom: 16 },
  dot: { width: 8, height: 8, borderRadius: 4 }
})
