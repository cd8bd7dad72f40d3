import { useEffectEvent } from '@platform/useEffectEvent'
import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { useEffect } from 'react'
import { useListingOverviewContext } from '../ListingOverviewContext'
import {
  feedbackAtom,
  isFeedbackOpenAtom,
  noFeedback,
  resetSubmitFeedbackResultAtom,
  submitFeedbackActionAtom,
  submitFeedbackResultAtom
} from '../state/feedbackAtoms'

/** Sends the feedback once. Only when it has been taken, the sheet closes and forgets it, and the flavour gives thanks. */
export function useFeedback() {
  const { showFeedbackSuccess } = useListingOverviewContext()
  const [{ value, comment }, setFeedback] = useAtom(feedbackAtom)
  const setOpen = useSetAtom(isFeedbackOpenAtom)
  const submit = useSetAtom(submitFeedbackActionAtom)
  const forget = useSetAtom(resetSubmitFeedbackResultAtom)
  const status = useAtomValue(submitFeedbackResultAtom)?.status
  const loading = status === 'loading'

  const finish = useEffectEvent(() => {
    forget()
    setOpen(false)
    setFeedback(noFeedback)
    showFeedbackSuccess?.()
  })
  useEffect(() => {
    if (status === 'success') finish()
  }, [status])

  return {
    loading,
    hasFailed: status === 'failure',
    submitFeedback() {
      if (value && !loading) submit(value, comment)
    }
  }
}
