import { useAlertDialog } from '../../base/contexts/useAlertDialog'
import { useLocalize } from '../../base/contexts/useLocalize'

/**
 * Asks whether the agent gives up what is unsaved, and calls back when they do. Gives what puts the question away. `told`
 * takes the place of the usual question.
 */
export function useLeaveDialog() {
  const dialog = useAlertDialog()
  const { formatMessage } = useLocalize()
  return (onLeave: () => void, told?: { title: string; description: string }) => {
    const question = {
      title: formatMessage({ id: 'edit_listings.cancel_dialog_title' }),
      description: formatMessage({ id: 'edit_listings.cancel_dialog_description' }),
      ...told,
      buttons: [
        { text: formatMessage({ id: 'common.no.thanks' }) },
        { text: formatMessage({ id: 'common.yes.cancel.it' }), onPress: onLeave }
      ]
    }
    dialog.show(question)
    return () => dialog.close(question)
  }
}
