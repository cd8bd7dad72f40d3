import { useNavigation } from '@react-navigation/native'
import { createContext, type ReactNode, useContext, useMemo, useRef } from 'react'
import { UPSELL_SCREEN } from '../../../base/constants/screenNames'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { useUpsell } from '../../../kit/hooks/useUpsell'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { type ListingActions, useListingActions } from './useListingActions'

type GetActions = (listing: Listing) => ListingActions

const context = createContext<GetActions | undefined>(undefined)

/** Provides the cards' actions. They belong to the screen, because a card may unmount while an action is running. */
export function CardActions({ children }: { children: ReactNode }) {
  const { listingCards } = useStore()
  const getActions = useListingActions()
  const navigation = useNavigation<ScreenNavigation>()
  const { hasOffer } = useUpsell()
  const checkUpsell = (listing: Listing) => {
    // The agent may have gone to another screen meanwhile.
    if (hasOffer(listing) && navigation.isFocused()) navigation.navigate(UPSELL_SCREEN, { listing })
  }
  const latest = useRef({ getActions, checkUpsell })
  latest.current = { getActions, checkUpsell }
  const value = useMemo<GetActions>(
    () => listing =>
      latest.current.getActions({
        listing,
        checkUpsell: published => latest.current.checkUpsell(published),
        isExpanded: listingCards.isExpanded(listing.id),
        setListCardExpanded: isExpanded => listingCards.setExpanded(listing.id, isExpanded)
      }),
    [listingCards]
  )
  return <context.Provider value={value}>{children}</context.Provider>
}

export function useCardActions(): GetActions {
  const getActions = useContext(context)
  if (!getActions) throw new Error('useCardActions must be used within CardActions.')
  return getActions
}
