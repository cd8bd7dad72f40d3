import { openExternally } from '@platform/links/outsideLinks'
import { CONTENT_CARD_TYPES } from '../../base/cards/BrazeUtils'
import { showAlert } from '../../base/dialogs/showAlert'
import { filterPrefix } from '../../base/links/filterPrefix'
import { openScreen } from '../../base/navigation/openScreen'
import { SUBSCRIPTION } from '../../base/navigation/screenNames'
import { Application } from '../../base/services/Application'
import { translate } from '../../base/texts/translate'
import type { NotificationRecord } from './toNotification'

const screens = new Map([
  // Open the list itself instead of its tab, because the tab may still show a single listing.
  ['listings', 'Listings'],
  ['subscription', SUBSCRIPTION]
] as const)

/** Opens the target of a notification, inside or outside the app. */
export async function openNotification({ deeplink, extras }: NotificationRecord): Promise<void> {
  if (extras.type !== CONTENT_CARD_TYPES.general || !deeplink) return
  if (deeplink.startsWith(`${Application.deepLinkScheme}://`)) {
    openScreen(screens.get(filterPrefix({ inputString: deeplink }) as 'listings') ?? 'Dashboard')
  } else if (!(await openExternally(deeplink))) {
    showAlert(translate('error_title_sorry'), translate('error_reason_general'))
  }
}
