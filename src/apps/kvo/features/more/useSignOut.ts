import { useAlertDialog } from '../../base/contexts/useAlertDialog'
import { useLocalize } from '../../base/contexts/useLocalize'
import { useStore } from '../../stores/StoreProvider'

/** Gives the function that signs the agent out, once they have said that they mean it. */
export function useSignOut() {
  const { clearStore } = useStore()
  const { formatMessage } = useLocalize()
  const dialog = useAlertDialog()
  return () =>
    dialog.show({
      title: formatMessage({ id: 'more.sign_out_question' }),
      description: formatMessage({ id: 'more.sign_out_description' }),
      buttons: [
        { text: formatMessage({ id: 'common.cancel' }) },
        { text: formatMessage({ id: 'more.sign_out' }), onPress: clearStore }
      ],
      configs: { buttons: { isNotUppercase: true } }
    })
}
