import { showAlert } from '../../base/dialogs/showAlert'
import { translate } from '../../base/texts/translate'

/** Whether something has opened by which the enquirer is reached. Else the agent reads where to reach them. */
export async function reachedOrTold(opening: Promise<unknown>, contact: string): Promise<boolean> {
  if ((await opening) !== false) return true
  showAlert(translate('lead_contact_unavailable'), contact, [{ text: translate('ok') }])
  return false
}
