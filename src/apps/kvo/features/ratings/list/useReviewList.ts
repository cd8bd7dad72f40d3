import { useReturnToApp } from '@platform/useReturnToApp'
import { when } from 'mobx'
import { useCallback, useEffect, useRef } from 'react'
import { change } from '../../../stores/change'
import { FilterStatus } from '../../../stores/ratings/Review'
import { useStore } from '../../../stores/StoreProvider'

const statusOf = (isAll: boolean) => (isAll ? FilterStatus.All : FilterStatus.Appealed)

/** Reads the reviews page by page, and anew for each link. For components that observe the stores. */
export function useReviewList(link?: object) {
  const { agentRatingReview: store } = useStore()
  const status = statusOf(store.isAllFilterSelected)
  const asked = useRef<string>(undefined)
  const askedBy = useRef(link)

  const open = useCallback(
    async (isAll: boolean) => {
      asked.current = statusOf(isAll)
      store.resetPageNumber()
      void store.fetchReviewOverview()
      await store.fetchReviews(asked.current)
    },
    [store]
  )
  // A link may tell of a new review, or choose the other filter, while the screen is open. The chips open the list
  // themselves.
  useEffect(() => {
    if (asked.current === status && askedBy.current === link) return
    askedBy.current = link
    void open(status === FilterStatus.All)
  }, [open, status, link])
  // Customers answer while the agent is elsewhere. Whoever has read on keeps the place.
  useReturnToApp(
    useCallback(() => {
      if (store.currentPageNumber === 0 && store.listFetch.state !== 'running') void open(store.isAllFilterSelected)
    }, [open, store])
  )

  const refresh = async () => {
    change(store, { isRefreshing: true })
    await open(store.isAllFilterSelected)
    change(store, { isRefreshing: false })
  }

  const loadMore = async () => {
    change(store, { isLoadMore: true })
    await store.fetchReviews(status)
    change(store, { isLoadMore: false })
  }

  /** The list tells of its end once for the same rows, perhaps while they are read again: then that comes first. */
  const onEndReached = async () => {
    const { reviews } = store
    await when(() => store.listFetch.state !== 'running')
    // After a failure, the agent says when to go on.
    if (store.hasNext && store.listFetch.state === 'done' && store.reviews === reviews) await loadMore()
  }

  const { listFetch, reviews, reviewsStatus } = store
  const hasFailed = listFetch.state === 'failed'
  return {
    /** Nothing while those of the other filter are still there. */
    reviews: reviewsStatus === status ? reviews : undefined,
    hasFailed: hasFailed && !listFetch.isLoadMore,
    hasMoreFailed: hasFailed && listFetch.isLoadMore,
    isLoadingMore: listFetch.isLoadMore && listFetch.state === 'running',
    open,
    refresh,
    loadMore,
    onEndReached
  }
}
