import { Text, useVimble } from '@vimble/packages/listing-creation'
import { Button } from '@vimble/packages/listing-creation/Button'
import { VimbleCompactModal } from '@vimble/packages/listing-creation/VimbleCompactModal'
import { StyleSheet, View } from 'react-native'
import type { UploadMediaCallToAction } from './types'

interface UploadMediaModalProps {
  shouldShow: boolean
  onClose: () => void
  heading: string
  callToActions: readonly UploadMediaCallToAction[]
  id: string
}

/** Lists the options for adding media to a section. */
export function UploadMediaModal({ shouldShow, onClose, heading, callToActions, id }: UploadMediaModalProps) {
  const { spacing } = useVimble()
  return (
    <VimbleCompactModal
      isVisible={shouldShow}
      headline={heading}
      onClose={onClose}
      onBackdropPress={onClose}
      dataAutomationId={id}
    >
      <VimbleCompactModal.Body style={{ gap: spacing('x4') }}>
        {callToActions.map(({ text, icon: Glyph, onClick, isDisabled, helperText }, index) => (
          <View key={text} testID={`test-${id}-item-${index}`} style={{ gap: spacing('x1') }}>
            <Button type="secondary" disabled={isDisabled} onPress={onClick} testID={`test-${id}-button-${index}`}>
              <Button.Icon>
                <Glyph />
              </Button.Icon>
              <Button.Text typography="label/m">{text}</Button.Text>
            </Button>
            {helperText ? (
              <Text typography="body/xs" style={styles.helper}>
                {helperText}
              </Text>
            ) : null}
          </View>
        ))}
      </VimbleCompactModal.Body>
    </VimbleCompactModal>
  )
}

const styles = StyleSheet.create({ helper: { textAlign: 'center' } })
