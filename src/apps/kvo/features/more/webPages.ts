import { billingReceiptsV2, reportsAdCreditsV2, webDorvelleHostUrl } from '../../base/addresses/pageUrls'
import { COUNTRY } from '../../base/constants/build'
import { WEB_VIEW } from '../../base/constants/screenNames'
import type { ScreenNavigation } from '../../base/navigation/Routes'

type Navigation = Pick<ScreenNavigation, 'navigate'>

/**
 * Opens a page of the agent portal. With `isRemoveHeader`, opens the newer version of the page, which has its own
 * header.
 */
function open(
  navigation: Navigation,
  locale: string,
  headerTitle: string,
  isRemoveHeader: boolean,
  newer: string | undefined,
  path: string
) {
  const host = webDorvelleHostUrl(locale)
  const older = host && `${host}${COUNTRY === 'th' && locale === 'en' ? '/en' : ''}${path}`
  const uri = isRemoveHeader && newer ? newer : older
  if (uri) navigation.navigate(WEB_VIEW, { headerTitle, uri, interceptUrl: uri, useSafe: false, isRemoveHeader })
}

export function adCreditConsumptionOnPress(
  locale: string,
  navigation: Navigation,
  headerTitle: string,
  isRemoveHeader: boolean,
  isUniversalCredits = false
): void {
  const page = reportsAdCreditsV2(locale)
  const newer = isUniversalCredits ? page?.replace('ad-credits', 'universal-credits') : page
  open(navigation, locale, headerTitle, isRemoveHeader, newer, '/reports/ad-credits')
}

export const billingOnPress = (
  locale: string,
  navigation: Navigation,
  headerTitle: string,
  isRemoveHeader: boolean
): void => open(navigation, locale, headerTitle, isRemoveHeader, billingReceiptsV2(locale), '/billing/receipts')
