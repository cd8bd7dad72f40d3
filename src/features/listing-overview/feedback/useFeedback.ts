import { useEffectEvent } from '@platform/react/useEffectEvent'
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

/** Sends the feedback. After a success, closes the bottom sheet, and lets Kelvaro or Sembrio thank the agent. */
export function useFeedback() {
  const { showFeedbackSuccess } = useListingOverviewContext()
  const [{ value, comment }, setFeedback] = useAtom(feedbackAtom)
  const setOpen = useSetAtom(isFeedbackOpenAtom)
  const submit = useSetAtom(submitFeedbackActionAtom)
  const reset = useSetAtom(resetSubmitFeedbackResultAtom)
  const status = useAtomValue(submitFeedbackResultAtom)?.status
  const loading = status === 'loading'

  const finish = useEffectEvent(() => {
    reset()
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
