import { createActionAtoms } from '@core/results/createActionAtoms'
import { atom } from 'jotai'
import { type FeedbackValue, SubmitFeedbackUseCase } from '../data/useCases'
import { listingOverviewAgentIdAtom, localeAtom } from './hostAtoms'

interface Draft {
  value?: FeedbackValue
  comment: string
}

export const noFeedback: Draft = { comment: '' }

/** The agent's rating and comment, kept until they have been sent. */
export const feedbackAtom = atom(noFeedback)
export const isFeedbackOpenAtom = atom(false)

export const [submitFeedbackActionAtom, submitFeedbackResultAtom, resetSubmitFeedbackResultAtom] = createActionAtoms(
  (invoke, get, value: FeedbackValue, comment: string) =>
    invoke(SubmitFeedbackUseCase, {
      agentId: get(listingOverviewAgentIdAtom),
      locale: get(localeAtom),
      value,
      comment
    })
)
