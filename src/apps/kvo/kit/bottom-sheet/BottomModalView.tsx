import { injectViewId } from '@platform/react/injectViewId'
import { webProps } from '@vimble/foundation/webProps'
import { useVimble } from '@vimble/packages/kelvaro'
import { Modal } from '@vimble/packages/kelvaro/Modal'
import { type ReactNode, useId } from 'react'
import { Platform, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BottomModalWrapper, type BottomModalWrapperProps } from './BottomModalWrapper'

export interface BottomModalViewProps extends Omit<BottomModalWrapperProps, 'titleID'> {
  title?: string
  /** Called by the close button. Set `isVisible` to false here. */
  onClosePress?: () => void
  /** Prefix for the view ID of the title. */
  id?: string
  /** Rendered behind the sheet's card. */
  customAbsoluteOverlay?: ReactNode
}

/** Bottom sheet with a title and a close button. */
export function BottomModalView({
  title,
  onClosePress,
  id,
  scrollable = true,
  contentStyle,
  customAbsoluteOverlay,
  children,
  ...sheet
}: BottomModalViewProps) {
  const { spacing } = useVimble()
  const { bottom } = useSafeAreaInsets()
  const titleID = useId()
  const body = <Modal.Body style={!scrollable && styles.shrinking}>{children}</Modal.Body>
  return (
    <BottomModalWrapper {...sheet} titleID={titleID} scrollable={false}>
      {customAbsoluteOverlay}
      <View
        style={[
          styles.shrinking,
          {
            marginBottom: spacing('x5'),
            marginHorizontal: spacing('x3'),
            paddingBottom: bottom + (Platform.OS === 'ios' ? 0 : spacing('x4'))
          },
          contentStyle
        ]}
      >
        <Modal accessible={false} style={styles.card}>
          <Modal.Header>
            <Modal.Header.Title nativeID={titleID} {...injectViewId(id && `${id}-title`)} style={styles.title}>
              {title}
            </Modal.Header.Title>
            <Modal.Header.Button {...injectViewId('bottom-modal-close-icon')} onPress={onClosePress} />
          </Modal.Header>
          {scrollable ? (
            <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.scroll}>
              {body}
            </ScrollView>
          ) : (
            body
          )}
        </Modal>
      </View>
    </BottomModalWrapper>
  )
}

const styles = StyleSheet.create({
  shrinking: { flexShrink: 1 },
  // Clip the card. Its close button sticks out, and browsers would scroll there when it gets the focus.
  card: { flexShrink: 1, overflow: 'hidden', ...webProps({ overflow: 'clip' }) },
  title: { flex: 1 },
  scroll: { flexGrow: 0 }
})
