import { openPhoneSettings } from '@platform/links/phoneApps'
import { COUNTRY } from '../../base/constants/build'
import { isInAppPurchaseEnabled } from '../../base/constants/creditPackages'
import { LANGUAGE_NAMES, LOCALIZATION_CONFIG } from '../../base/constants/localization'
import {
  ACCOUNT_SETTINGS,
  BUY_AD_CREDITS,
  CHANGE_LANGUAGE,
  EMAIL_AND_NEWSLETTER,
  HELP_SUPPORT,
  MARKET_WATCH_LIST_SCREEN
} from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import { knownScreens } from '../../base/navigation/knownScreens'
import type { ScreenNavigation } from '../../base/navigation/Routes'
import type { TextId } from '../../base/texts/Texts'
import { Platform } from '../../kit/theme'
import { useStore } from '../../stores/StoreProvider'
import { useSignOut } from './useSignOut'
import { adCreditConsumptionOnPress, billingOnPress } from './webPages'

interface MenuRow {
  id: string
  title: string
  /** Number of unread notifications. */
  tag?: string
  /** Current value of the setting that the row opens. */
  value?: string
  onPress: () => void
}

type MenuScreen =
  | typeof ACCOUNT_SETTINGS
  | typeof BUY_AD_CREDITS
  | typeof CHANGE_LANGUAGE
  | typeof EMAIL_AND_NEWSLETTER
  | typeof HELP_SUPPORT
  | typeof MARKET_WATCH_LIST_SCREEN

/** Returns the rows of the agent's menu. Use in observers only. */
export function useGeneralMenu(navigation: Pick<ScreenNavigation, 'navigate'>): MenuRow[] {
  const store = useStore()
  const { formatMessage, locale } = useLocalize()
  const signOut = useSignOut()
  const unread = store.getIfAvailable('marketWatchService')?.totalUnreadNotificationsCount

  const row = (id: string, text: TextId, onPress: (title: string) => void, more?: Partial<MenuRow>): MenuRow => {
    const title = formatMessage({ id: text })
    return { id, title, onPress: () => onPress(title), ...more }
  }
  /** Returns a row for a screen. False if this build doesn't have the screen. */
  const screenRow = (screen: MenuScreen, id: string, text: TextId, more?: Partial<MenuRow>) =>
    knownScreens.has(screen) && row(id, text, () => navigation.navigate(screen), more)

  const rows = [
    screenRow(ACCOUNT_SETTINGS, 'more-account-settings', 'more.account_settings'),
    isInAppPurchaseEnabled(store.profile.profileData.webUser?.accountRule?.code, COUNTRY) &&
      screenRow(BUY_AD_CREDITS, 'more-buy-ad-credits', 'more.buy_ad_credits'),
    row('more-ad-credit-report', 'more.ad_credit_report', title =>
      adCreditConsumptionOnPress(locale, navigation, title, true, !!store.features.data['unified-ad-product-app'])
    ),
    row('more-billing', 'more.billing_receipts', title => billingOnPress(locale, navigation, title, true)),
    !!store.features.data['enable-market-watch-app'] &&
      screenRow(MARKET_WATCH_LIST_SCREEN, 'more-market-watch', 'more.market_watch', {
        tag: unread ? String(unread) : undefined
      }),
    screenRow(EMAIL_AND_NEWSLETTER, 'more-newsletters', 'more.newsletters'),
    // Browsers have no settings that the app could open.
    Platform.platform !== 'web' && row('more-notifications', 'more.notifications', () => void openPhoneSettings()),
    screenRow(HELP_SUPPORT, 'more-help', 'more.help'),
    LOCALIZATION_CONFIG.supported.length > 1 &&
      screenRow(CHANGE_LANGUAGE, 'more-language', 'more.language', { value: LANGUAGE_NAMES[locale] }),
    row('more-sign-out', 'more.sign_out', signOut)
  ]
  return rows.filter(row => !!row)
}
