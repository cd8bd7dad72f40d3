import { useReturnToApp } from '@platform/app/useReturnToApp'
import { when } from 'mobx'
import { useCallback, useEffect, useRef } from 'react'
import { change } from '../../../stores/change'
import { FilterStatus } from '../../../stores/ratings/Review'
import { useStore } from '../../../stores/StoreProvider'

const statusOf = (isAll: boolean) => (isAll ? FilterStatus.All : FilterStatus.Appealed)

/** Loads the reviews page by page, and reloads them for each deep link. Use in observers only. */
export function useReviewList(link?: object) {
  const { agentRatingReview: store } = useStore()
  const status = statusOf(store.isAllFilterSelected)
  const requestedStatus = useRef<string>(undefined)
  const requestedLink = useRef(link)

  const open = useCallback(
    async (isAll: boolean) => {
      requestedStatus.current = statusOf(isAll)
      store.resetPageNumber()
      void store.fetchReviewOverview()
      await store.fetchReviews(requestedStatus.current)
    },
    [store]
  )
  // Load the list on opening, and again for each deep link, which may come with a new review or another filter. The
  // filter chips reload the list themselves.
  useEffect(() => {
    if (requestedStatus.current === status && requestedLink.current === link) return
    requestedLink.current = link
    void open(status === FilterStatus.All)
  }, [open, status, link])
  // Look for new reviews on return to the app, unless the agent would lose their place further down.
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

  /**
   * Loads the next page after any running reload. Don't return early during a reload, because the list calls this only
   * once for the same rows.
   */
  const onEndReached = async () => {
    const { reviews } = store
    await when(() => store.listFetch.state !== 'running')
    // After a failure, wait for the agent to retry.
    if (store.hasNext && store.listFetch.state === 'done' && store.reviews === reviews) await loadMore()
  }

  const { listFetch, reviews, reviewsStatus } = store
  const hasFailed = listFetch.state === 'failed'
  return {
    /** Undefined while the store still has the reviews for the previous filter. */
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
