import { openExternally } from '@platform/links/outsideLinks'
import { showAlert } from '../../base/dialogs/showAlert'
import { signOut } from '../../base/sign-in/signOut'
import { translate } from '../../base/texts/translate'
import type { Viewer } from '../../base/user/Viewer'
import { acceptViewer } from './acceptViewer'
import { alertNoPermission } from './alertNoPermission'
import { POST_LOGIN_EVENT, post } from './events'

/**
 * Signs the agent in, or signs them out and explains why. `address` is the URL of the page for confirming their email
 * address.
 */
export async function onFetchUserSuccess({ viewer }: { viewer: Viewer }, address: string): Promise<void> {
  if (!viewer.emailVerified) {
    await signOut()
    const buttons = [
      { text: translate('cancel'), style: 'cancel' as const },
      { text: translate('yes_proceed'), onPress: () => void openExternally(address) }
    ]
    showAlert(translate('account_verification'), translate('description_unverified'), buttons, { cancelable: false })
  } else if (!viewer.permissions?.accessCustomerApp) {
    await signOut()
    alertNoPermission()
  } else {
    post(POST_LOGIN_EVENT, acceptViewer(viewer))
  }
}
