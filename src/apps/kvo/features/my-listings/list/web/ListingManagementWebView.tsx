import { CreditNavigationPage, navigateToCreditPage } from '@feature/listing-creation/flow/credits/creditPages'
import { injectViewId } from '@platform/react/injectViewId'
import { foreignHost } from '@platform/web-pages/pageOrigin'
import { useNavigation, useRoute } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { listingManagementUrl } from '../../../../base/addresses/pageUrls'
import { type LIST, UNIFIED_LPI } from '../../../../base/constants/screenNames'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import type { ScreenNavigation, ScreenRoute } from '../../../../base/navigation/Routes'
import { isOwnHost } from '../../../../base/network/ownHosts'
import { useConditionalNavigationToCreateListing } from '../../../../kit/create-listing/useConditionalNavigationToCreateListing'
import { Toolbar } from '../../../../kit/header/Toolbar'
import { getProductTypeCodes } from '../../../../kit/links/getProductTypeCodes'
import { first } from '../../../../kit/links/parseQuery'
import { NewServerErrorView } from '../../../../kit/message/NewServerErrorView'
import { BOTTOM_TAB_HEIGHT } from '../../../../kit/tab-bar/bottomTabHeight'
import { useTheme } from '../../../../kit/theme'
import { useStore } from '../../../../stores/StoreProvider'
import { PullToRefreshWebView, type PullToRefreshWebViewHandle, readMessage } from '../../../web/offers'

/** Actions that the page can request from the app. */
const PageActions = {
  Performance: 'openListingPerformance',
  Create: 'createListing',
  Credits: 'openCreditPage'
} as const

/** The portal's page with the agent's listings, which replaces the app's own list. */
export const ListingManagementWebView = observer(() => {
  const { listingManagementWebview: pending } = useStore()
  const { listingStyle: styles } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const { top, bottom } = useSafeAreaInsets()
  const navigation = useNavigation<ScreenNavigation>()
  const { navigateToCreateListing } = useConditionalNavigationToCreateListing()
  const page = useRef<PullToRefreshWebViewHandle>(null)
  const [isLoaded, setLoaded] = useState(false)
  const [hasFailed, setFailed] = useState(false)
  /** Host of an external site, if the agent has followed a link to one. Undefined on the portal's own page. */
  const [otherHost, setOtherHost] = useState<string>()
  const { listingStatus } = pending
  const { queryParams } = useRoute<ScreenRoute<typeof LIST>>().params ?? {}

  useEffect(() => {
    if (!queryParams) return
    const { status_code, products, listingId, listing_id = listingId, 'listing_id[]': ids = listing_id } = queryParams
    pending.setListingFilters({
      listingStatus: first(status_code) || 'ACT',
      listingId: [ids ?? []].flat().join(',') || null,
      productType: getProductTypeCodes(products)
    })
  }, [queryParams, pending])

  // Send filters from other screens to the page once it has loaded.
  useEffect(() => {
    if (isLoaded && !otherHost && listingStatus) pending.dispatchUpdateListingsFilters(page)
  }, [isLoaded, otherHost, listingStatus, pending])

  const handleMessage = (text: string) => {
    const { action, payload } = readMessage(text) ?? {}
    const listingId = Number(payload?.listingId)
    if (action === PageActions.Create) navigateToCreateListing()
    if (action === PageActions.Credits) navigateToCreditPage(navigation, CreditNavigationPage.TopUpUniversalCredit)
    if (action === PageActions.Performance && listingId) {
      navigation.navigate(UNIFIED_LPI, { listingId, entrySource: 'listing_management' })
    }
  }
  const uri = listingManagementUrl(locale)
  const isOwnAddress = (url: string) => isOwnHost(url, locale)
  if (hasFailed || !uri) return <NewServerErrorView onPressTryAgain={() => setFailed(false)} />
  const handleNavigation = (url: string) => {
    const host = foreignHost(url, uri, isOwnAddress)
    setOtherHost(host)
    // The portal's page has to load again when the agent returns from the external site.
    if (host) setLoaded(false)
  }
  return (
    <View
      {...injectViewId('listing-management')}
      style={[styles.container, { paddingTop: top, paddingBottom: bottom + BOTTOM_TAB_HEIGHT }]}
    >
      {otherHost && (
        <Toolbar
          id="listing-management-stranger"
          headerTitle={otherHost}
          onPressLeft={() => page.current?.forceRefresh()}
        />
      )}
      <PullToRefreshWebView
        ref={page}
        id="listing-management-page"
        title={formatMessage({ id: 'listings.tab' })}
        source={{ uri }}
        style={styles.rows}
        onRefresh={() => {
          setLoaded(false)
          page.current?.reload()
        }}
        onMessage={handleMessage}
        onLoad={() => setLoaded(true)}
        onError={() => {
          setLoaded(false)
          setFailed(true)
        }}
        phone={{ opensInThisView: isOwnAddress, onNavigate: handleNavigation }}
      />
    </View>
  )
})
