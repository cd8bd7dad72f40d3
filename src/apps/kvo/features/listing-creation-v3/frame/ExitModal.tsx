import { Text } from '@vimble/packages/listing-creation'
import { VimbleCompactModal } from '@vimble/packages/listing-creation/VimbleCompactModal'
import type { FormatMessage } from '../../../base/contexts/useLocalize'

export interface ExitModalProps {
  isVisible: boolean
  onCancel: () => void
  onConfirm: () => void
  formatMessage: FormatMessage
}

interface NewListingProps extends ExitModalProps {
  /** Whether the draft may already be on the server, because the response to its creation was lost. */
  mayHaveDraft: boolean
}

/** Asks for confirmation before the agent leaves a listing that was never saved. */
export const ExitModal = ({ isVisible, onCancel, onConfirm, formatMessage, mayHaveDraft }: NewListingProps) => (
  <VimbleCompactModal
    isVisible={isVisible}
    headline={formatMessage({ id: mayHaveDraft ? 'exit.modal.doubt.heading' : 'exit.modal.heading' })}
    dataAutomationId="exit-modal"
    onBackdropPress={onCancel}
    onClose={onCancel}
  >
    <VimbleCompactModal.Body dataAutomationId="exit-modal-body" style={{ gap: 20 }}>
      <Text typography="body/s">
        {formatMessage({ id: mayHaveDraft ? 'exit.modal.doubt.description' : 'exit.modal.description' })}
      </Text>
      {!mayHaveDraft && <Text typography="body/s">{formatMessage({ id: 'exit.modal.content' })}</Text>}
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
