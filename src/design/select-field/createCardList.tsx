import { useRef } from 'react'
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native'
import type { Foundation } from '../foundation/createFoundation'
import { noFocusRing } from '../foundation/noFocusRing'
import type { createModal } from '../modal/createModal'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import type { ListWindowProps } from './createHandledSelectField'
import { OverlayLayoutInput } from './OverlayLayoutInput'

const dim = themedStyle(({ color }: Vimble): ViewStyle => ({ backgroundColor: color('fill/overlay') }))
const middle = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: spacing('x4'),
    paddingVertical: spacing('x14'),
    pointerEvents: 'box-none'
  })
)

/** Creates the component that shows a select field's options in the design package's modal. */
export function createCardList({ useVimble }: Foundation, Modal: ReturnType<typeof createModal>) {
  return function CardList({ isOpen, onDismiss, title, children }: ListWindowProps) {
    const vimble = useVimble()
    const card = useRef<View>(null)
    return (
      <OverlayLayoutInput
        visible={isOpen}
        backdropStyle={dim(vimble)}
        onShow={() => card.current?.focus()}
        onRequestClose={onDismiss}
        onDismissable={onDismiss}
      >
        <View style={middle(vimble)}>
          <View ref={card} tabIndex={-1} style={[styles.card, noFocusRing]}>
            <Modal style={styles.card}>
              <Modal.Header>
                <Modal.Header.Title>{title}</Modal.Header.Title>
                <Modal.Header.Button onPress={onDismiss} />
              </Modal.Header>
              <ScrollView>{children}</ScrollView>
            </Modal>
          </View>
        </View>
      </OverlayLayoutInput>
    )
  }
}

const styles = StyleSheet.create({ card: { flexShrink: 1 } })
