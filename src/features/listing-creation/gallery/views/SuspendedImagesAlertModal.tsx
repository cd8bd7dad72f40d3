import { Text } from '@vimble/packages/listing-creation'
import { VimbleCompactModal } from '@vimble/packages/listing-creation/VimbleCompactModal'
import { StyleSheet } from 'react-native'

interface SuspendedImagesAlertModalProps {
  shouldShow: boolean
  onClose: () => void
  /** Called if the agent wants to continue although some photos are suspended. */
  onProceed: () => void
  texts: { heading: string; messages: readonly string[]; proceed: string; cancel: string }
  id: string
}

/** Asks for confirmation before the agent continues with suspended photos, which buyers can't see. */
export function SuspendedImagesAlertModal({
  shouldShow,
  onClose,
  onProceed,
  texts,
  id
}: SuspendedImagesAlertModalProps) {
  return (
    <VimbleCompactModal
      isVisible={shouldShow}
      headline={texts.heading}
      onClose={onClose}
      onBackdropPress={onClose}
      dataAutomationId={id}
    >
      <VimbleCompactModal.Body dataAutomationId={`${id}-body`} style={styles.body}>
        {texts.messages.map(message => (
          <Text key={message} typography="body/s">
            {message}
          </Text>
        ))}
      </VimbleCompactModal.Body>
      <VimbleCompactModal.Footer
        id={`${id}-footer-buttons`}
        primaryLabel={texts.proceed}
        onPressPrimary={onProceed}
        secondaryLabel={texts.cancel}
        onPressSecondary={onClose}
      />
    </VimbleCompactModal>
  )
}

const styles = StyleSheet.create({ body: { gap: 16 } })
