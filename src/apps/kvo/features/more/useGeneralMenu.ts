import { openOutside } from '@platform/outsideLinks'
import { openPhoneSettings } from '@platform/phoneApps'
import { tarvishUrl } from '../../base/addresses/pageUrls'
import { LOCALIZATION_CONFIG } from '../../base/constants/localization'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../base/navigation/Routes'
import type { TextId } from '../../base/texts/Texts'
import { Platform } from '../../kit/theme'
import { useStore } from '../../stores/StoreProvider'
import { useSignOut } from './useSignOut'
import { adCreditConsumptionOnPress, billingOnPress } from './webPages'

interface MenuRow {
  id: string
  title: string
  /** What is chosen by a press. */
  value?: string
  onPress: () => void
}

/** Each language in its own words: whoever looks for it may not read the other one. */
const languages = { en: 'English', th: 'ไทย' }

export function useGeneralMenu(navigation: Pick<ScreenNavigation, 'navigate'>): MenuRow[] {
  const { appState } = useStore()
  const { formatMessage, locale } = useLocalize()
  const signOut = useSignOut()
  const text = (id: TextId) => formatMessage({ id })
  const help = tarvishUrl(locale)
  const otherLanguage = LOCALIZATION_CONFIG.supported.find(supported => supported !== locale)

  const report = text('more.ad_credit_report')
  const receipts = text('more.billing_receipts')
  const rows: (MenuRow | false | undefined | '')[] = [
    {
      id: 'more-ad-credit-report',
      title: report,
      onPress: () => adCreditConsumptionOnPress(locale, navigation, report, true)
    },
    { id: 'more-billing', title: receipts, onPress: () => billingOnPress(locale, navigation, receipts, true) },
    // A browser has no settings that a page could open.
    Platform.platform !== 'web' && {
      id: 'more-notifications',
      title: text('more.notifications'),
      onPress: () => void openPhoneSettings()
    },
    help && { id: 'more-help', title: text('more.help'), onPress: () => void openOutside(help) },
    otherLanguage && {
      id: 'more-language',
      title: text('more.language'),
      value: languages[otherLanguage],
      onPress: () => appState.changeLocale(otherLanguage)
    },
    { id: 'more-sign-out', title: text('more.sign_out'), onPress: signOut }
  ]
  return rows.filter(row => !!row)
}
