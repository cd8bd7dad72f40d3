import { useAtom, useAtomValue } from 'jotai'
import { useTexts } from '../texts/useTexts'
import { suspendedImagesModalAtom } from './nextActionAtom'
import { pluralSuffix } from './pluralSuffix'
import { galleryModuleValidationAtom } from './validationAtoms'
import { SuspendedImagesAlertModal } from './views/SuspendedImagesAlertModal'

/** Asks for confirmation before the agent leaves the gallery with suspended photos, which buyers can't see. */
export function SuspendedImages() {
  const t = useTexts()
  const { suspendedImages } = useAtomValue(galleryModuleValidationAtom)
  const [confirmation, setConfirmation] = useAtom(suspendedImagesModalAtom)
  const close = () => setConfirmation(null)
  return (
    <SuspendedImagesAlertModal
      id="suspended-images"
      shouldShow={confirmation !== null}
      onClose={close}
      onProceed={() => {
        close()
        confirmation?.proceed()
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
