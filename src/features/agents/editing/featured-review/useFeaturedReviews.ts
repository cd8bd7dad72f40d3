import { succeededOr } from '@core/results/Result'
import { FEATURED_REVIEWS_PER_PAGE } from '@service/marketplace-bff/AgentFeedbackApi'
import { useAtom, useAtomValue } from 'jotai'
import { useEffect, useMemo, useState } from 'react'
import { getFeaturedReviewsActionAtom, getFeaturedReviewsResultAtom } from './featuredReviewAtoms'
import type { ReviewPage } from './featuredReviewUseCases'

/** Loads the reviews with at least 4 stars page by page, and returns those loaded so far. */
export function useFeaturedReviews() {
  const [query, load] = useAtom(getFeaturedReviewsActionAtom)
  const page = succeededOr(useAtomValue(getFeaturedReviewsResultAtom), undefined)
  const count = page?.data.reviews?.length ?? 0
  const [pages, setPages] = useState<readonly ReviewPage[]>([])
  if (page && page !== pages.at(-1)) setPages([...pages, page])

  useEffect(() => {
    load({ offset: 0 })
    return () => load(null)
  }, [load])

  // Remove duplicates: if a new review has shifted the others, the last review of a page is also on the next page.
  const reviews = useMemo(
    () => [...new Map(pages.flatMap(({ data }) => data.reviews ?? []).map(review => [review.id, review])).values()],
    [pages]
  )
  return {
    reviews,
    hasLoaded: pages.length > 0,
    loadMore() {
      if (!query || !page || count === 0) return
      const offset = query.offset + count
      // Without a total, expect another page if this one was full and had new reviews.
      const { total = count < FEATURED_REVIEWS_PER_PAGE || reviews.length <= query.offset ? 0 : Infinity } = page.data
      if (offset < total) load({ offset })
    },
    retry: () => load({ offset: query?.offset ?? 0 })
  }
}
