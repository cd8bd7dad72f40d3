import { useEffect } from 'react'
import type { AppStore } from '../../../stores/AppStore'
import { change } from '../../../stores/change'
import type { ListingId } from '../../../stores/listings/Listing'
import type { Rank } from '../../../stores/listings/ListingState'
import { useStore } from '../../../stores/StoreProvider'
import { useSingleValue } from '../card/useSingleValue'

/** Cards that pass by faster than this are not asked about. */
const timeToPass = 300

/** The cards that show a rank, or would. */
const drawn = new Set<{ id: ListingId }>()

/** Those of them whose ranks are to be read, together. */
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

/** Reads the ranks in view again. The others are read when their cards are seen again. */
export async function rereadRanks({ listings }: AppStore): Promise<void> {
  const ids = [...new Set([...drawn].map(({ id }) => id))]
  if (ids.length === 0) return
  const { rank: held, lastUpdated } = listings.listingRankingDataV2
  const rank = Object.fromEntries(ids.flatMap(id => (held[id] ? [[id, held[id]]] : [])))
  change(listings, { listingRankingDataV2: { rank, lastUpdated } })
  await listings.fetchListingRankV2(ids)
}

/** The listing's rank: null when there is none, and nothing until that is known. For cards in view. */
export function useRank(id: ListingId): Rank | null | undefined {
  const store = useStore()
  const { listings, listingCards } = store
  useEffect(() => {
    const mine = { id }
    drawn.add(mine)
    const takeBack = wish(store, id)
    return () => {
      drawn.delete(mine)
      takeBack?.()
    }
  }, [store, id])
  return useSingleValue(() => {
    const rank = listings.listingRankingDataV2.rank[id]
    if (rank) return listings.listingRankActionRefresh ? undefined : rank
    return listingCards.ranked.has(String(id)) ? null : undefined
  }, [listings, listingCards, id])
}
