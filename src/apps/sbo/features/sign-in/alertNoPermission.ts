import { showAlert } from '../../base/dialogs/showAlert'
import { translate } from '../../base/texts/translate'

/** Tells agents without permission that they can't use the app. */
export const alertNoPermission = (alert = showAlert): void =>
  alert('', translate('no_login_permission'), [{ text: translate('ok') }], { cancelable: false })
