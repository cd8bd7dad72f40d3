import { AnnotationBubbleCheckOutline } from '@vimble/icons/AnnotationBubbleCheckOutline'
import { DeleteRemoveGarbageWasteTrashCanOutline } from '@vimble/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import { Icon, Text } from '@vimble/packages/kelvaro'
import { Animated, StyleSheet, View } from 'react-native'

/** How far a row is dragged until its action is in its place. */
export const ACTION_WIDTH = 100

interface SwipeActionProps {
  label: string
  color: string
  isDelete?: boolean
  /** How far the row has been dragged, to the right if above 0. */
  dragX: Animated.Value
}

/** What lies behind a row, and comes with the drag. */
export function SwipeAction({ label, color, isDelete = false, dragX }: SwipeActionProps) {
  const translateX = dragX.interpolate({
    inputRange: isDelete ? [-ACTION_WIDTH, 0] : [0, ACTION_WIDTH],
    outputRange: isDelete ? [0, ACTION_WIDTH] : [-ACTION_WIDTH, 0],
    extrapolate: 'clamp'
  })
  return (
    <View style={[styles.area, { backgroundColor: color, alignItems: isDelete ? 'flex-end' : 'flex-start' }]}>
      <Animated.View style={[styles.content, { transform: [{ translateX }] }]}>
        <Icon
          icon={isDelete ? DeleteRemoveGarbageWasteTrashCanOutline : AnnotationBubbleCheckOutline}
          color="icon/active/tertiary"
        />
        <Text typography="caption/s" style={styles.label}>
          {label}
        </Text>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, justifyContent: 'center', paddingHorizontal: 16, overflow: 'hidden' },
  content: { alignItems: 'center', gap: 4 },
  label: { color: 'white', textAlign: 'center' }
})
