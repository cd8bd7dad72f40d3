import { showAlert } from '../../base/dialogs/showAlert'
import { translate } from '../../base/texts/translate'

/** Resolves to whether an app opened to contact the enquirer. If not, shows the contact detail instead. */
export async function openOrShowContact(opening: Promise<unknown>, contact: string): Promise<boolean> {
  if ((await opening) !== false) return true
  showAlert(translate('lead_contact_unavailable'), contact, [{ text: translate('ok') }])
  return false
}
