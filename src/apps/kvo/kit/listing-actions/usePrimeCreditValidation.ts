import { useEffect } from 'react'
import { isSG } from '../../base/constants/build'
import { useStore } from '../../stores/StoreProvider'
import { useAdCreditsFlag } from '../slider/useAdCreditsFlag'

/** Whether the agent's credits fall short of the chosen campaign. For components that observe the stores. */
export function usePrimeCreditValidation(listingId: number | string) {
  const { balanceCredit, promotedListingService } = useStore()
  const hasAdCredits = useAdCreditsFlag()
  useEffect(() => {
    if (!isSG) return
    void balanceCredit.fetchCreditInfo()
    void promotedListingService.fetchCampaignConfig(listingId, hasAdCredits)
  }, [balanceCredit, promotedListingService, listingId, hasAdCredits])

  const credits = (hasAdCredits ? balanceCredit.ad : balanceCredit.prime)?.amount
  // Until both are known, nothing is said of the listing.
  const config = promotedListingService.configOf(listingId, hasAdCredits)
  return { displayInsufficientPcError: config !== undefined && credits !== undefined && credits < config.budgetValue }
}
