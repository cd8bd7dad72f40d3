import { observer } from 'mobx-react-lite'
import { ListingStatusCodes } from '../../../base/constants/listings'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { ArrowDirection } from '../../../kit/ArrowDirection'
import { IntroTooltipView } from '../../../kit/message/IntroTooltipView'
import { Platform } from '../../../kit/theme'
import { getIsAvailabilityStatusTipVisible } from '../../../stores/ad-products/tips'
import { change } from '../../../stores/change'
import { useStore } from '../../../stores/StoreProvider'

/** Tooltip, shown once, about the availability option in a card's menu. */
export const ListingAvailabilityToolTip = observer(() => {
  const { appState, listings } = useStore()
  const { formatMessage } = useLocalize()
  const { isFreshRefresh, isUpdate, loading, searching } = listings.fetchInfo
  const isListLoaded = !isFreshRefresh && !isUpdate && !loading && !searching
  // Only live listings have the availability option in their menu.
  const isActive = listings.displayedListingsCode === ListingStatusCodes.Active
  const hasListings = isActive && listings.totalListingsUnderSelectedStatusCode > 0
  if (!isListLoaded || !hasListings || !getIsAvailabilityStatusTipVisible(appState.hasListingAvailabilityTipShown)) {
    return null
  }
  const dismiss = () => change(appState, { hasListingAvailabilityTipShown: true })
  const { SizeScale } = Platform
  return (
    <IntroTooltipView
      title={formatMessage({ id: 'listing-availability-status.tip.title' })}
      description={formatMessage({ id: 'listing-availability-status.tip.description' })}
      actionTitle={formatMessage({ id: 'listing-availability-status.tip.action-title' })}
      arrowDirection={ArrowDirection.Up}
      upArrowStyle={{ left: SizeScale(250) }}
      // Align the tooltip with the menu's dots at the right edge, however wide the card is.
      containerStyle={{ left: 'auto', right: SizeScale(16), top: SizeScale(20), width: SizeScale(285) }}
      handleActionPress={dismiss}
      handleClosePress={dismiss}
    />
  )
})
