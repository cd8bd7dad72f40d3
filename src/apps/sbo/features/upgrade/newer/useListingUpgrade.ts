import { useApolloClient } from '@apollo/client/react'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useCallback, useEffect, useLayoutEffect } from 'react'
import { useScreenData } from '../../../base/requests/useScreenData'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'
import type { Listing } from '../../../stores/listings/Listing'
import { fetchQuotedListing } from '../fetchQuotedListing'
import { isCurrentTierRenewing } from '../tier/isCurrentTierRenewing'
import { hasPremiumPhotos } from '../tier/photos'
import { choiceOf } from '../tier/TierChoice'
import { formatUpgradeOptions } from './formatUpgradeOptions'

/**
 * Loads the listing, and stores its tiers in `useListingsCreation`. Reloads whenever the agent returns, for example
 * after adding photos. The agent's selection stays.
 */
export function useListingUpgrade(listingId: string) {
  const client = useApolloClient()
  const screenData = useScreenData(useCallback(() => fetchQuotedListing(client, listingId), [client, listingId]))
  const {
    upgradeOptions,
    setUpgradeOptions,
    setEnabledAutoUpgrade,
    setSufficientPremiumImages,
    setAccountExpired,
    clearStep4State
  } = useListingsCreation()

  // Clear the state when the screen opens and when it closes, so that nothing is left for the next listing.
  const clear = useCallback(() => {
    clearStep4State()
    setSufficientPremiumImages(false)
    setAccountExpired(false)
  }, [clearStep4State, setSufficientPremiumImages, setAccountExpired])
  useEffect(() => {
    clear()
    return clear
  }, [clear])

  const updateOptions = useEffectEvent((listing: Listing) => {
    const choice = upgradeOptions?.length ? choiceOf(upgradeOptions) : undefined
    const options = formatUpgradeOptions({ items: listing.upgrade, listing, choice })
    if (!choice) setEnabledAutoUpgrade(isCurrentTierRenewing(listing, options))
    setSufficientPremiumImages(hasPremiumPhotos(listing))
    setUpgradeOptions(options)
  })
  const { data } = screenData
  useLayoutEffect(() => {
    if (data) updateOptions(data)
  }, [data])
  return screenData
}
