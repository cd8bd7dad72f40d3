import { showAlert } from '../dialogs/showAlert'
import { CrashReporter } from '../services/CrashReporter'
import { translate } from '../texts/translate'
import { signOutAndRestart } from './signOutAndRestart'

export function confirmSignOut(): void {
  const buttons = [
    {
      text: translate('yes').toUpperCase(),
      onPress: () => signOutAndRestart().catch(CrashReporter.reportHandledException)
    },
    { text: translate('no').toUpperCase(), style: 'cancel' as const }
  ]
  showAlert(translate('confirmation'), translate('logout_confirmation'), buttons, { cancelable: false })
}
