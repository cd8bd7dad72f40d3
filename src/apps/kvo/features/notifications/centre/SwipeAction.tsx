import { AnnotationBubbleCheckOutline } from '@vimble/icons/AnnotationBubbleCheckOutline'
import { DeleteRemoveGarbageWasteTrashCanOutline } from '@vimble/icons/DeleteRemoveGarbageWasteTrashCanOutline'
import { Icon, Text } from '@vimble/packages/kelvaro'
import { Animated, StyleSheet, View } from 'react-native'

/** How far a row has to be dragged until its action is fully visible. */
export const ACTION_WIDTH = 100

interface SwipeActionProps {
  label: string
  color: string
  isDelete?: boolean
  /** Distance that the row has been dragged. Positive to the right. */
  dragX: Animated.Value
}

/** An action behind a row, which slides in with the drag. */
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
