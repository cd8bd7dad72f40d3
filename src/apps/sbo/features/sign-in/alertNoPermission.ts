import { showAlert } from '../../base/dialogs/showAlert'
import { translate } from '../../base/texts/translate'

/** Says that the app is not for this agent. */
export const alertNoPermission = (alert = showAlert): void =>
  alert('', translate('no_login_permission'), [{ text: translate('ok') }], { cancelable: false })
