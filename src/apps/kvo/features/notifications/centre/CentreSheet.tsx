import { useEffectEvent } from '@platform/react/useEffectEvent'
import { webProps } from '@vimble/foundation/webProps'
import { Surface } from '@vimble/packages/kelvaro'
import { type ReactNode, useState } from 'react'
import { PanResponder, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BottomModalWrapper } from '../../../kit/bottom-sheet/BottomModalWrapper'

/** Minimum drag distance that closes the sheet. Shorter drags count as a press. */
const MIN_DRAG = 5

interface CentreSheetProps {
  isOpen: boolean
  onClose: () => void
  /** Height without the safe area at the bottom. Defaults to the height of the content. */
  height?: number
  titleID?: string
  testID?: string
  children: ReactNode
}

/** Bottom sheet of the notification centre. Dragging its handle closes it. */
export function CentreSheet({ isOpen, onClose, height, titleID, testID, children }: CentreSheetProps) {
  const { bottom } = useSafeAreaInsets()
  const release = useEffectEvent((dy: number) => dy > MIN_DRAG && onClose())
  const [handle] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderRelease: (_, { dy }) => void release(dy)
    })
  )
  return (
    <BottomModalWrapper isVisible={isOpen} onDismiss={onClose} scrollable={false} titleID={titleID} testID={testID}>
      <Surface
        backgroundColor="fill/neutral/secondary"
        style={[styles.sheet, { height: height && height + bottom, paddingBottom: bottom + 16 }]}
      >
        <View {...handle.panHandlers} style={styles.grip}>
          <View style={styles.bar} />
        </View>
        {children}
      </Surface>
    </BottomModalWrapper>
  )
}

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, borderTopLeftRadius: 16, borderTopRightRadius: 16, paddingHorizontal: 16 },
  grip: { alignSelf: 'stretch', alignItems: 'center', paddingVertical: 12, ...webProps({ touchAction: 'none' }) },
  bar: { width: 40, height: 4, borderRadius: 2, backgroundColor: '#CBD5E1' }
})
