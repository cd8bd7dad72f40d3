import { useEffect } from 'react'
import { isSG } from '../../base/constants/build'
import { useStore } from '../../stores/StoreProvider'
import { useAdCreditsFlag } from '../slider/useAdCreditsFlag'

/** Whether the agent has too few credits for the selected campaign. Only for observer components. */
export function usePrimeCreditValidation(listingId: number | string) {
  const { balanceCredit, promotedListingService } = useStore()
  const hasAdCredits = useAdCreditsFlag()
  useEffect(() => {
    if (!isSG) return
    void balanceCredit.fetchCreditInfo()
    void promotedListingService.fetchCampaignConfig(listingId, hasAdCredits)
  }, [balanceCredit, promotedListingService, listingId, hasAdCredits])

  const credits = (hasAdCredits ? balanceCredit.ad : balanceCredit.prime)?.amount
  // Don't show an error until both the price and the balance are known.
  const config = promotedListingService.configOf(listingId, hasAdCredits)
  return { displayInsufficientPcError: config !== undefined && credits !== undefined && credits < config.budgetValue }
}
