import { showAlert } from '../../base/dialogs/showAlert'
import { translate } from '../../base/texts/translate'

/**
 * Resolves to true if `opening` has opened an app, such as the phone app. Otherwise, shows the contact detail, and
 * resolves to false.
 */
export async function openOrShowContact(opening: Promise<unknown>, contact: string): Promise<boolean> {
  if ((await opening) !== false) return true
  showAlert(translate('lead_contact_unavailable'), contact, [{ text: translate('ok') }])
  return false
}
