import { openOutside } from '@platform/outsideLinks'
import { CONTENT_CARD_TYPES } from '../../base/cards/BrazeUtils'
import { showAlert } from '../../base/dialogs/showAlert'
import { filterPrefix } from '../../base/links/filterPrefix'
import { openScreen } from '../../base/navigation/openScreen'
import { SUBSCRIPTION } from '../../base/navigation/screenNames'
import { Application } from '../../base/services/Application'
import { translate } from '../../base/texts/translate'
import type { NotificationRecord } from './toNotification'

const screens = new Map([
  // The list: its tab may still show the listing that was looked at last.
  ['listings', 'Listings'],
  ['subscription', SUBSCRIPTION]
] as const)

/** Leads where a notification points, inside the app or outside. */
export async function followNotification({ deeplink, extras }: NotificationRecord): Promise<void> {
  if (extras.type !== CONTENT_CARD_TYPES.general || !deeplink) return
  if (deeplink.startsWith(`${Application.deepLinkScheme}://`)) {
    openScreen(screens.get(filterPrefix({ inputString: deeplink }) as 'listings') ?? 'Dashboard')
  } else if (!(await openOutside(deeplink))) {
    showAlert(translate('error_title_sorry'), translate('error_reason_general'))
  }
}
