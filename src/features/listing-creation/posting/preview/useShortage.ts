import { atom, useSetAtom } from 'jotai'
import { CreditNavigationPage, navigateToCreditPage } from '../../flow/credits/creditPages'
import { useHostNavigation } from '../../flow/leaving/HostNavigation'
import { findHost } from '../../flow/openHostRoute'
import type { GalleryAlertOptions } from '../../gallery/views/GalleryAlert'
import { useTexts } from '../../texts/useTexts'
import { creditKeys, creditText } from '../platforms/creditTexts'
import { platformPostingOptionsAtom } from '../platforms/optionAtoms'
import { isPaidWithUniversalCredits, type ListingActionDetails, totalCostOf } from './actionAtoms'

/** What the agent has for the first marketplace that they cannot pay, and what that takes; nothing while nobody knows. */
const shortageAtom = atom(null, (get, _set, details: ListingActionDetails) => {
  const options = get(platformPostingOptionsAtom)
  const isUniversal = isPaidWithUniversalCredits(details)
  return details.offers
    .map(({ brand, cost }) => ({
      remaining: options.find(({ id }) => id === brand)?.remaining,
      cost: isUniversal ? totalCostOf(details) : cost
    }))
    .find(({ remaining, cost }) => remaining !== undefined && remaining < cost)
})

/** Gives what an agent is told who has too few credits: how many they have, and the way to more. */
export function useShortage() {
  const t = useTexts()
  const host = useHostNavigation()
  const shortageOf = useSetAtom(shortageAtom)

  return function getShortageAlert(details: ListingActionDetails, alert: GalleryAlertOptions): GalleryAlertOptions {
    const shortage = shortageOf(details)
    const amount = (credits = 0) => creditText(t, credits, creditKeys[details.currencyTypeCode])
    const shop = findHost(host, 'BuyAdCredits')
    const buy = isPaidWithUniversalCredits(details)
      ? () => navigateToCreditPage(host, CreditNavigationPage.TopUpUniversalCredit)
      : shop && (() => shop.navigate('BuyAdCredits'))
    return {
      ...alert,
      heading: t('platform_posting_not_enough_credits'),
      description: shortage
        ? t('preview_short_of_credits', { credits: amount(shortage.remaining), cost: amount(shortage.cost) })
        : alert.description,
      ctas: buy && [{ label: t('preview_top_up'), onClick: buy, variant: 'secondary' }],
      autoHide: false
    }
  }
}
