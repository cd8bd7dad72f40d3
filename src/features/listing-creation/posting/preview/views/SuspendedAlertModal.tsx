import { useAtom, useAtomValue } from 'jotai'
import { propertyAtom } from '../../../fields/useAtomProperty'
import { pluralSuffix } from '../../../gallery/pluralSuffix'
import { SuspendedImagesAlertModal } from '../../../gallery/views/SuspendedImagesAlertModal'
import { useTexts } from '../../../texts/useTexts'
import { previewUIAtom, showSuspendedModalAtom } from '../previewAtoms'

/** Asks for confirmation before the agent posts a listing with suspended photos, which buyers can't see. */
export function SuspendedAlertModal({ onProceed }: { onProceed: () => void }) {
  const t = useTexts()
  const suspendedImages = useAtomValue(propertyAtom(previewUIAtom, 'suspendedImagesCount'))
  const [isVisible, show] = useAtom(showSuspendedModalAtom)
  const close = () => show(false)
  return (
    <SuspendedImagesAlertModal
      id="preview-suspended-images"
      shouldShow={isVisible}
      onClose={close}
      onProceed={() => {
        onProceed()
        close()
      }}
      texts={{
        heading: t(`suspended_images_alert_modal_heading_${pluralSuffix(suspendedImages)}`, { suspendedImages }),
        messages: [t('suspended_images_alert_modal_message_one'), t('suspended_images_alert_modal_message_two')],
        proceed: t('suspended_images_alert_modal_cta_proceed'),
        cancel: t('cancel')
      }}
    />
  )
}
