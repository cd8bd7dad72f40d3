/*
 * Fills an alert with the selection limit, which is read from the store when `show` is called, so
 * a limit of 30 appears as 30 in the description. `show` doesn't check whether the limit has been
 * reached.
 */
import { useAlertDialog } from '../../base/contexts/useAlertDialog'
import { useLocalize } from '../../base/contexts/useLocalize'
import { useStore } from '../../stores/StoreProvider'

/** Returns a dialog that tells the agent that no more listings can be selected. */
export function useMultiselectLimitAlert() {
  const { listings } = useStore()
  const { formatMessage } = useLocalize()
  const dialog = useAlertDialog()
  const show = () =>
    dialog.show({
      title: formatMessage({ id: 'listings.multiselect_maximum_limit_title' }),
      description: formatMessage(
        { id: 'listings.multiselect_maximum_limit_description' },
        { amount: listings.selected.limit }
      ),
      buttons: [{ text: formatMessage({ id: 'common.ok' }) }]
    })
  return { show }
}
