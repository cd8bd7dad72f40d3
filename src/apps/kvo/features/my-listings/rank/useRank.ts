import { useEffect } from 'react'
import type { AppStore } from '../../../stores/AppStore'
import type { ListingId } from '../../../stores/listings/Listing'
import type { Rank } from '../../../stores/listings/ListingState'
import { useStore } from '../../../stores/StoreProvider'
import { useSingleValue } from '../card/useSingleValue'

/** Cards that pass by faster than this are not asked about. */
const timeToPass = 300

/** The cards in view whose ranks are to be read, together. */
const wishes = new Set<{ id: ListingId }>()
let timer: ReturnType<typeof setTimeout> | undefined

async function askForAll({ listings, listingCards, auth }: AppStore): Promise<void> {
  const { turn } = auth
  const ids = [...new Set([...wishes].map(({ id }) => id))]
  wishes.clear()
  if (ids.length === 0) return
  await listings.fetchListingRankV2(ids)
  if (turn === auth.turn) listingCards.addRanked(ids)
}

/** Gives what takes the wish back. */
function wish(store: AppStore, id: ListingId): (() => void) | undefined {
  if (store.listings.listingRankingDataV2.rank[id]) return undefined
  const mine = { id }
  wishes.add(mine)
  clearTimeout(timer)
  timer = setTimeout(() => void askForAll(store), timeToPass)
  return () => void wishes.delete(mine)
}

/** The listing's rank: null when there is none, and nothing until that is known. For cards in view. */
export function useRank(id: ListingId): Rank | null | undefined {
  const store = useStore()
  const { listings, listingCards } = store
  useEffect(() => wish(store, id), [store, id])
  return useSingleValue(() => {
    const rank = listings.listingRankingDataV2.rank[id]
    if (rank) return listings.listingRankActionRefresh ? undefined : rank
    return listingCards.ranked.has(String(id)) ? null : undefined
  }, [listings, listingCards, id])
}
