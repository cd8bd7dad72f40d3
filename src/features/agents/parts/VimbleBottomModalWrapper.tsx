import { ContentSheet } from '@vimble/bottom-sheet/ContentSheet'
import { useVimble } from '@vimble/packages/agent-profile'
import { Modal } from '@vimble/packages/shared-features/Modal'
import { memo, type ReactNode, useId } from 'react'
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

export interface VimbleBottomModalWrapperProps {
  isVisible: boolean
  /** Prefix of the test IDs. */
  id?: string
  title?: string
  /** Called for the close button, a press outside the sheet, and the back button. */
  onClosePress: () => void
  /** Style of the bottom sheet's card. */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Bottom sheet for all small dialogs of the profile. Content that doesn't fit scrolls below the title. */
export const VimbleBottomModalWrapper = memo(function VimbleBottomModalWrapper({
  isVisible,
  id,
  title,
  onClosePress,
  style,
  children
}: VimbleBottomModalWrapperProps) {
  const { spacing } = useVimble()
  const titleID = useId()
  const part = (name: string) => (id ? `${id}-${name}` : undefined)
  const margin = spacing('x3')
  return (
    <ContentSheet
      isVisible={isVisible}
      titleID={titleID}
      testID={id}
      onDismiss={onClosePress}
      style={{ marginHorizontal: margin, marginBottom: margin }}
    >
      <Modal style={[styles.card, style]}>
        {title !== undefined && (
          <Modal.Header>
            <Modal.Header.Title nativeID={titleID} testID={part('title')}>
              {title}
            </Modal.Header.Title>
            <Modal.Header.Button testID={part('button')} onPress={onClosePress} />
          </Modal.Header>
        )}
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={styles.body}
          contentContainerStyle={{ padding: spacing('x4') }}
        >
          {children}
        </ScrollView>
      </Modal>
    </ContentSheet>
  )
})

const styles = StyleSheet.create({ card: { flexShrink: 1 }, body: { flexGrow: 0, flexShrink: 1 } })
