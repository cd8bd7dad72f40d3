import { pluralSuffix } from '@feature/listing-creation/gallery/pluralSuffix'
import { SuspendedImagesAlertModal } from '@feature/listing-creation/gallery/views/SuspendedImagesAlertModal'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { validateAndProceed } from '../../frame/moduleNavigation'
import { AppActions } from '../../store/actions'
import { useLcv3Store } from '../../store/useLcv3Store'

interface SuspendedImagesAlertRootProps {
  shouldShow: boolean
  onClose: () => void
  suspendedImages: number
  id: string
}

/** Asks for confirmation before the agent leaves the gallery with suspended photos. */
export function SuspendedImagesAlertRoot({ shouldShow, onClose, suspendedImages, id }: SuspendedImagesAlertRootProps) {
  const { formatMessage } = useLocalize()
  const store = useLcv3Store()

  async function goToNextStep() {
    const ignore = (payload: boolean) =>
      store.appDispatch({ type: AppActions.SetGallerySuspendImagesModalVisibilityIgnore, payload })
    ignore(true)
    onClose()
    try {
      const moduleIndex = store.app.activeModuleIndex + 1
      await validateAndProceed(store, { moduleIndex }, { ignoreSuspendedImages: true })
    } finally {
      ignore(false)
    }
  }
  return (
    <SuspendedImagesAlertModal
      id={id}
      shouldShow={shouldShow}
      onClose={onClose}
      onProceed={() => void goToNextStep()}
      texts={{
        heading: formatMessage(
          { id: `suspended_images_alert_modal.heading.${pluralSuffix(suspendedImages)}` },
          { suspendedImages }
        ),
        messages: [
          formatMessage({ id: 'suspended_images_alert_modal.message.one' }),
          formatMessage({ id: 'suspended_images_alert_modal.message.two' })
        ],
        proceed: formatMessage({ id: 'suspended_images_alert_modal.cta.proceed' }),
        cancel: formatMessage({ id: 'common.cancel' })
      }}
    />
  )
}
