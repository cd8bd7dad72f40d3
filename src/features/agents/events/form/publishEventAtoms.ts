import type { EventDraft } from '@core/agent-profile/ProfileEvent'
import { createActionAtoms } from '@core/results/createActionAtoms'
import { atom } from 'jotai'
import { PublishAttempt, uploadThenPublish } from '../../data/publishing'
import { agentIdAtom } from '../../state/hostAtoms'
import { agentProfileAtom } from '../../state/profileAtoms'
import { CreateAgentEventUseCase } from '../eventUseCases'
import { eventThumbnailAtom } from './eventFormAtoms'

const attemptAtom = atom(() => new PublishAttempt())

/**
 * Call this each time the form opens, so that publishing another event doesn't delete events that earlier requests may
 * have created.
 */
export const openEventFormAtom = atom(null, get => get(attemptAtom).abandonUnconfirmed())

/** Uploads the picked image, and then publishes the event. */
export const publishEventAtoms = createActionAtoms((invoke, get, draft: EventDraft) => {
  const agentId = Number(get(agentIdAtom))
  const events = get(agentProfileAtom)?.agentEvents ?? []
  const attempt = get(attemptAtom)
  return uploadThenPublish(invoke, [get(eventThumbnailAtom), agentId, attempt], picture => {
    const featuredMedia = picture ? [picture] : draft.featuredMedia
    return invoke(CreateAgentEventUseCase, { ...draft, featuredMedia, agentId }, attempt, events)
  })
})
