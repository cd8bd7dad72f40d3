import { useAlertDialog } from '../../base/contexts/useAlertDialog'
import { useLocalize } from '../../base/contexts/useLocalize'

/** Returns a function that asks whether to discard changes. That function returns a callback to close the dialog. */
export function useLeaveDialog() {
  const dialog = useAlertDialog()
  const { formatMessage } = useLocalize()
  return (onLeave: () => void, texts?: { title: string; description: string }) => {
    const content = {
      title: formatMessage({ id: 'edit_listings.cancel_dialog_title' }),
      description: formatMessage({ id: 'edit_listings.cancel_dialog_description' }),
      ...texts,
      buttons: [
        { text: formatMessage({ id: 'common.no.thanks' }) },
        { text: formatMessage({ id: 'common.yes.cancel.it' }), onPress: onLeave }
      ]
    }
    dialog.show(content)
    return () => dialog.close(content)
  }
}
