import { useEffectEvent } from '@platform/useEffectEvent'
import type { WebPageHandle } from '@platform/WebPageProps'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { Analytics } from '../../../base/analytics/Analytics'
import { AnalyticsString } from '../../../base/analytics/AnalyticsString'
import { useAppContext } from '../../../base/app-context/AppContext'
import { translate } from '../../../base/texts/translate'
import { RootView } from '../../../kit/RootView'
import { SignedPage } from '../../../kit/web/SignedPage'
import { useListingsManagement } from '../../../stores/listings-management/useListingsManagement'
import { useListingsNews } from '../../../stores/listings-management/useListingsNews'
import { useRedirection } from './useRedirection'

/** The agent's listings on a page of Sembrio's site, in the place of the app's own list. */
export function ListingManagementV3() {
  const { urls } = useAppContext()
  const { listingsFilter, updateListingsFilter } = useListingsManagement()
  const page = useRef<WebPageHandle>(null)
  const isListening = useRef(false)
  const hasTyped = useRef(false)
  const isBehind = useRef(false)
  const isFocused = useIsFocused()
  const [loads, setLoads] = useState(0)
  const redirect = useRedirection()

  useEffect(() => Analytics.logScreen(AnalyticsString.event.viewScreen, AnalyticsString.screen.listings), [])
  const reload = () => {
    isListening.current = hasTyped.current = isBehind.current = false
    page.current?.reload()
  }
  useListingsNews(({ isGuess }) => {
    // To load again would throw away what stands in the page. It waits until the agent has been elsewhere.
    if (isGuess && hasTyped.current) isBehind.current = true
    else reload()
  })
  const catchUp = useEffectEvent(() => {
    if (isBehind.current) reload()
  })
  useEffect(() => {
    if (isFocused) catchUp()
  }, [isFocused])
  // biome-ignore lint/correctness/useExhaustiveDependencies: what has come too early is sent after the next load, and not below another screen
  useEffect(() => {
    if (!isFocused || !isListening.current || !listingsFilter) return
    // As Kelvaro's page hears it, where a text finds a listing by its id.
    const freeText = String(listingsFilter.listingId ?? '')
    const metadata = { productType: '', freeText, ...listingsFilter }
    page.current?.send('handleWebviewMessage', { action: 'updateListingsFilters', metadata })
    updateListingsFilter(null)
  }, [loads, isFocused, listingsFilter, updateListingsFilter])

  return (
    <RootView>
      <SignedPage
        ref={page}
        address={urls.listingManagementV3Url}
        title={translate('my_listings_page')}
        onMessage={redirect}
        onTyping={() => {
          // On phones, the keyboard may serve a screen above.
          if (isFocused) hasTyped.current = true
        }}
        onLoad={() => {
          isListening.current = true
          setLoads(loads + 1)
        }}
      />
    </RootView>
  )
}
