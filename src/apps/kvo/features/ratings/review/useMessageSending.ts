import { useState } from 'react'
import { change } from '../../../stores/change'
import { FilterStatus } from '../../../stores/ratings/Review'
import { useStore } from '../../../stores/StoreProvider'
import { MessageType } from './MessageType'

/** Sends a message about a review. `isSubmitted` is null until the outcome is known. */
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
        // The filter chips show the number of appeals.
        void store.fetchReviewOverview()
        change(store, { isRefetchFromAppeal: true })
        void store.fetchReviews(store.isAllFilterSelected ? FilterStatus.All : FilterStatus.Appealed)
      },
      failureCallback: () => {
        // A review takes one reply and one appeal, and an earlier attempt may have arrived.
        const { challenge, replies } = store.getLatestVersion({ recordId: reviewId })
        const hasEarlierMessage = isAppeal ? !!challenge : !!replies?.length
        setSentEarlier(hasEarlierMessage)
        finish(hasEarlierMessage)
      }
    })
  }
  return { isSending, isSubmitted, wasSentEarlier, send }
}
