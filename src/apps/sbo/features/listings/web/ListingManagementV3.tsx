import { useEffectEvent } from '@platform/react/useEffectEvent'
import type { WebPageHandle } from '@platform/web-pages/WebPageProps'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { Analytics } from '../../../base/analytics/Analytics'
import { AnalyticsString } from '../../../base/analytics/AnalyticsString'
import { useAppContext } from '../../../base/app-context/AppContext'
import { translate } from '../../../base/texts/translate'
import { RootView } from '../../../kit/RootView'
import { SignedPage } from '../../../kit/web/SignedPage'
import { useListingsChanged } from '../../../stores/listings-management/useListingsChanged'
import { useListingsManagement } from '../../../stores/listings-management/useListingsManagement'
import { useRedirection } from './useRedirection'

/** The agent's listings on Sembrio's website, which replaces the app's own list. */
export function ListingManagementV3() {
  const { urls } = useAppContext()
  const { listingsFilter, updateListingsFilter } = useListingsManagement()
  const page = useRef<WebPageHandle>(null)
  const isListening = useRef(false)
  const hasTyped = useRef(false)
  const isOutdated = useRef(false)
  const isFocused = useIsFocused()
  const [loads, setLoads] = useState(0)
  const redirect = useRedirection()

  useEffect(() => Analytics.logScreen(AnalyticsString.event.viewScreen, AnalyticsString.screen.listings), [])
  const reload = () => {
    isListening.current = hasTyped.current = isOutdated.current = false
    page.current?.reload()
  }
  useListingsChanged(({ isUnconfirmed }) => {
    // A reload would discard what the agent has typed, so wait until they have left the screen.
    if (isUnconfirmed && hasTyped.current) isOutdated.current = true
    else reload()
  })
  const reloadIfOutdated = useEffectEvent(() => {
    if (isOutdated.current) reload()
  })
  useEffect(() => {
    if (isFocused) reloadIfOutdated()
  }, [isFocused])
  // biome-ignore lint/correctness/useExhaustiveDependencies: early filters are sent after the next load, and not while another screen is in front
  useEffect(() => {
    if (!isFocused || !isListening.current || !listingsFilter) return
    // Send the listing's ID as search text, as for Kelvaro's listings page, which also finds listings by their ID.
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
          // On phones, this is also called when the keyboard opens on a screen on top of this one. Ignore that.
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
