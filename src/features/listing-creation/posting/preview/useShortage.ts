import type { Marketplace } from '@service/wrapper-listings/Marketplace'
import { atom, useAtomValue, useSetAtom } from 'jotai'
import { CreditNavigationPage, navigateToCreditPage } from '../../flow/credits/creditPages'
import { useHostNavigation } from '../../flow/leaving/HostNavigation'
import { findHost } from '../../flow/openHostRoute'
import { canBuyCreditsAtom } from '../../flow/routeAtoms'
import type { GalleryAlertOptions } from '../../gallery/views/GalleryAlert'
import { useTexts } from '../../texts/useTexts'
import { creditKeys, creditText } from '../platforms/creditTexts'
import { getAppMarketplaceOrder, marketplaceDisplays } from '../platforms/marketplaces'
import { platformPostingOptionsAtom } from '../platforms/optionAtoms'
import { isPaidWithUniversalCredits, type ListingActionDetails, totalCostOf } from './actionAtoms'

/**
 * Returns the marketplace for which the agent has too few credits, with their balance and the cost. If the response
 * doesn't name the marketplace, takes the first one whose balance is known to be too small.
 */
const shortageAtom = atom(null, (get, _set, details: ListingActionDetails, lacksCreditsOn?: Marketplace) => {
  const options = get(platformPostingOptionsAtom)
  const isUniversal = isPaidWithUniversalCredits(details)
  const prices = details.offers
    .filter(({ brand }) => !lacksCreditsOn || brand === lacksCreditsOn)
    .map(({ brand, cost }) => ({
      brand,
      remaining: options.find(({ id }) => id === brand)?.remaining,
      cost: isUniversal ? totalCostOf(details) : cost
    }))
  const known = prices.find(({ remaining, cost }) => remaining !== undefined && remaining < cost)
  return { known, brand: known?.brand ?? (prices.length === 1 ? prices[0]!.brand : lacksCreditsOn) }
})

/** Returns a function that creates the alert for too few credits, with the balance and a way to get more. */
export function useShortage() {
  const t = useTexts()
  const host = useHostNavigation()
  const shortageOf = useSetAtom(shortageAtom)
  const canBuyCredits = useAtomValue(canBuyCreditsAtom)

  return function getShortageAlert(
    details: ListingActionDetails,
    alert: GalleryAlertOptions,
    lacksCreditsOn?: Marketplace
  ): GalleryAlertOptions {
    const { known, brand } = shortageOf(details, lacksCreditsOn)
    const amount = (credits = 0) => creditText(t, credits, creditKeys[details.currencyTypeCode])
    const isUniversal = isPaidWithUniversalCredits(details)
    // The shop inside the app only sells credits for the app's own marketplace.
    const isOwn = brand === getAppMarketplaceOrder()[0]
    const shop = canBuyCredits && isOwn ? findHost(host, 'BuyAdCredits') : undefined
    const buy = isUniversal
      ? () => navigateToCreditPage(host, CreditNavigationPage.TopUpUniversalCredit)
      : shop && (() => shop.navigate('BuyAdCredits'))
    const isElsewhere = brand && !isOwn && !isUniversal
    return {
      ...alert,
      heading: isElsewhere
        ? t('preview_short_elsewhere', { marketplace: t(marketplaceDisplays[brand].titleKey) })
        : t('platform_posting_not_enough_credits'),
      description: known
        ? t('preview_short_of_credits', { credits: amount(known.remaining), cost: amount(known.cost) })
        : alert.description,
      ctas: buy && [{ label: t('preview_top_up'), onClick: buy, variant: 'secondary' }],
      autoHide: false
    }
  }
}
