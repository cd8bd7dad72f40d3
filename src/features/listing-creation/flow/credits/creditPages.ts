import { BuildProfile } from '@platform/build/BuildProfile'
import { serviceAddress } from '@platform/build/settings'
import { openExternally } from '@platform/links/outsideLinks'
import type { NavigationProp, ParamListBase } from '@react-navigation/native'
import { openHostRoute } from '../openHostRoute'

export const CreditSelectorUrls = {
  topUpUniversalCredit: `${serviceAddress('agent-offerings')}/contact-us`,
  creditConversion: `${serviceAddress('agent-web', { market: 'my' })}/convert-ad-credits`
}

export const CreditNavigationPage = { TopUpUniversalCredit: 'ucTopUp', CreditConversion: 'creditConversion' } as const
export type CreditNavigationPage = (typeof CreditNavigationPage)[keyof typeof CreditNavigationPage]

/** Opens a web page about credits, inside the app if it has a "Web" screen, or else in the browser. */
export function navigateToCreditPage(
  navigation: NavigationProp<ParamListBase>,
  page: CreditNavigationPage,
  isOpenedInBrowser = BuildProfile.current === BuildProfile.Sembrio,
  address?: string
): void {
  const isConversion = page === CreditNavigationPage.CreditConversion
  const uri = isConversion ? address || CreditSelectorUrls.creditConversion : CreditSelectorUrls.topUpUniversalCredit
  const isOpened =
    isConversion &&
    !isOpenedInBrowser &&
    openHostRoute(navigation, 'Web', {
      uri,
      // The page already has a header.
      useToolbar: false,
      useSafe: true,
      safeAreaBackgroundColor: 'white',
      statusBarColor: 'dark-content',
      isRemoveHeader: true
    })
  if (!isOpened) openExternally(uri)
}
