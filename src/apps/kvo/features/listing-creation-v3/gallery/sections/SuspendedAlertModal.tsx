import { pluralSuffix } from '@feature/listing-creation/gallery/pluralSuffix'
import { Text } from '@vimble/packages/listing-creation'
import { VimbleCompactModal } from '@vimble/packages/listing-creation/VimbleCompactModal'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { validateAndProceed } from '../../frame/moduleNavigation'
import { useLcv3Store } from '../../store/useLcv3Store'

interface SuspendedAlertModalProps {
  isVisible: boolean
  photos: number
  onClose: () => void
}

const id = 'suspended-images-alert-modal'

/** Dialog on the preview that reports newly suspended photos, with a button back to the gallery. */
export function SuspendedAlertModal({ isVisible, photos, onClose }: SuspendedAlertModalProps) {
  const { formatMessage } = useLocalize()
  const store = useLcv3Store()
  const form = pluralSuffix(photos)

  function seePhotos() {
    void validateAndProceed(store, { moduleIndex: store.app.activeModuleIndex - 1 })
    onClose()
  }
  return (
    <VimbleCompactModal
      isVisible={isVisible}
      headline={formatMessage({ id: `suspended_images_alert_modal.heading.${form}` }, { suspendedImages: photos })}
      onClose={onClose}
      onBackdropPress={onClose}
      dataAutomationId={id}
    >
      <VimbleCompactModal.Body style={{ gap: 20 }}>
        <Text typography="body/s">{formatMessage({ id: 'suspended_images_alert_modal.message.one' })}</Text>
        <Text typography="body/s">{formatMessage({ id: 'suspended_images_alert_modal.message.two' })}</Text>
      </VimbleCompactModal.Body>
      <VimbleCompactModal.Footer
        id={`${id}-footer`}
        primaryLabel={formatMessage({ id: 'suspended_images_alert_modal.cta.proceed' })}
        onPressPrimary={onClose}
        secondaryLabel={formatMessage({ id: `suspended_images_alert_modal.cta.see.${form}` })}
        onPressSecondary={seePhotos}
      />
    </VimbleCompactModal>
  )
}
