import { useState } from 'react'
import { change } from '../../../stores/change'
import { FilterStatus } from '../../../stores/ratings/Review'
import { useStore } from '../../../stores/StoreProvider'
import { MessageType } from './MessageType'

/** Sends a reply or an appeal. `isSubmitted` is null until the outcome is known. */
export function useMessageSending(reviewId: string, messageType: MessageType) {
  const { agentRatingReview: store } = useStore()
  const [isSending, setSending] = useState(false)
  const [isSubmitted, setSubmitted] = useState<boolean | null>(null)
  const [wasSentEarlier, setSentEarlier] = useState(false)

  const finish = (wasSent: boolean) => {
    setSending(false)
    setSubmitted(wasSent)
  }
  const send = (message: string) => {
    setSending(true)
    const isAppeal = messageType === MessageType.Appeal
    void store[isAppeal ? 'sendAppeal' : 'sendReply']({
      reviewId,
      message,
      successCallback: () => {
        finish(true)
        if (!isAppeal) return
        // Reload the number of appeals, which the filter chips show.
        void store.fetchReviewOverview()
        change(store, { isRefetchFromAppeal: true })
        void store.fetchReviews(store.isAllFilterSelected ? FilterStatus.All : FilterStatus.Appealed)
      },
      failureCallback: () => {
        // Check whether the service has received an earlier attempt, because a review can only have one reply and one
        // appeal.
        const { challenge, replies } = store.getLatestVersion({ recordId: reviewId })
        const hasEarlierMessage = isAppeal ? !!challenge : !!replies?.length
        setSentEarlier(hasEarlierMessage)
        finish(hasEarlierMessage)
      }
    })
  }
  return { isSending, isSubmitted, wasSentEarlier, send }
}
