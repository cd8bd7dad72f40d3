import { Text } from '@vimble/packages/listing-creation'
import { VimbleCompactModal } from '@vimble/packages/listing-creation/VimbleCompactModal'
import type { FormatMessage } from '../../../base/contexts/useLocalize'

export interface ExitModalProps {
  isVisible: boolean
  onCancel: () => void
  onConfirm: () => void
  formatMessage: FormatMessage
}

/** Asks before a listing that was never saved is lost. */
export const ExitModal = ({ isVisible, onCancel, onConfirm, formatMessage }: ExitModalProps) => (
  <VimbleCompactModal
    isVisible={isVisible}
    headline={formatMessage({ id: 'exit.modal.heading' })}
    dataAutomationId="exit-modal"
    onBackdropPress={onCancel}
    onClose={onCancel}
  >
    <VimbleCompactModal.Body dataAutomationId="exit-modal-body" style={{ gap: 20 }}>
      <Text typography="body/s">{formatMessage({ id: 'exit.modal.description' })}</Text>
      <Text typography="body/s">{formatMessage({ id: 'exit.modal.content' })}</Text>
    </VimbleCompactModal.Body>
    <VimbleCompactModal.Footer
      id="exit-modal-footer"
      primaryLabel={formatMessage({ id: 'common.confirm' })}
      onPressPrimary={onConfirm}
      secondaryLabel={formatMessage({ id: 'common.cancel' })}
      onPressSecondary={onCancel}
    />
  </VimbleCompactModal>
)
