import { landSubTypes } from '@feature/listing-creation/draft/locationConstants'
import { useLayoutEffect } from 'react'
import { View } from 'react-native'
import { ListingSubType, ListingType } from '../../../base/constants/listingCodes'
import { Module } from '../../../base/constants/listingModules'
import { ComponentBuilder } from '../fields/ComponentBuilder'
import { validateFieldBeforeProceedMiddleware } from '../frame/moduleNavigation'
import { isPriceOnRequest } from '../rules/conditions'
import { AppActions } from '../store/actions'
import type { Lcv3Store } from '../store/Lcv3Store'
import { useLcv3Selector, useLcv3Store } from '../store/useLcv3Store'
import { fieldsConfigs, flow } from '../tables/market'
import { Fields } from '../tables/names'
import { TrackingEventLabel } from '../tracking/events'
import { trackPriceInsightsEvent } from '../tracking/trackers'
import { clearOutdatedPriceInsights, fetchPriceInsights, getPriceInsightsRequest } from './fetchPriceInsights'
import { PriceInsights } from './PriceInsights'

/** Only whole homes with a price have price insights. */
const isComparable = (store: Lcv3Store) => {
  const { data } = store.listing
  return (
    !isPriceOnRequest(store) &&
    !data.isCommercial &&
    data.rentalType !== ListingSubType.Room &&
    !landSubTypes.includes(data.property.typeCode ?? '')
  )
}

export function Price() {
  const store = useLcv3Store()
  const hasInsights = useLcv3Selector(isComparable)
  const home = useLcv3Selector(getPriceInsightsRequest)
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the home's details change
  useLayoutEffect(() => clearOutdatedPriceInsights(store), [store, home])

  function refetchPriceInsights(fromButton: boolean) {
    if (fromButton) void trackPriceInsightsEvent(TrackingEventLabel.GeneratePriceInsightsClick, store)
    const next = () => fetchPriceInsights(getPriceInsightsRequest(store), store)
    // Scroll to the price field. It isn't visible when the agent presses the button for price insights.
    const onError = () =>
      store.appDispatch({ type: AppActions.UpdateScrollableErrorField, payload: 'listing.data.price.value' })
    const moduleConfigField = store.listing.data.typeCode === ListingType.Rent ? Fields.MonthlyRent : Fields.Price
    const check = { module: Module.Price, moduleConfigField, next, onError }
    void validateFieldBeforeProceedMiddleware(check, store)
  }
  return (
    <View style={{ gap: 24 }}>
      <ComponentBuilder flow={flow[Module.Price]} fieldsConfig={fieldsConfigs[Module.Price]} />
      {hasInsights && <PriceInsights refetchPriceInsights={refetchPriceInsights} />}
    </View>
  )
}
