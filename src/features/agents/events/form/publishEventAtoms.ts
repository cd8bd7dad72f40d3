import type { EventDraft } from '@core/agent-profile/ProfileEvent'
import { atomsOnRequest } from '@core/results/atomsOnRequest'
import { atom } from 'jotai'
import { PublishAttempt, uploadThenPublish } from '../../data/publishing'
import { agentIdAtom } from '../../state/hostAtoms'
import { agentProfileAtom } from '../../state/profileAtoms'
import { CreateAgentEventUseCase } from '../eventUseCases'
import { eventThumbnailAtom } from './eventFormAtoms'

const attemptAtom = atom(new PublishAttempt())

/**
 * For each opening of the form: what is written next time may be another event, which takes no earlier one away. A picture
 * that has arrived is not sent again: with a new one, the same event would be taken for another.
 */
export const beginEventAtom = atom(null, (get, set) => set(attemptAtom, new PublishAttempt(get(attemptAtom).uploaded)))

/** Uploads the picture that the agent has picked, and then adds the event. */
export const publishEventAtoms = atomsOnRequest((invoke, get, draft: EventDraft) => {
  const agentId = Number(get(agentIdAtom))
  const events = get(agentProfileAtom)?.agentEvents ?? []
  const attempt = get(attemptAtom)
  return uploadThenPublish(invoke, [get(eventThumbnailAtom), agentId, attempt], picture => {
    const featuredMedia = picture ? [picture] : draft.featuredMedia
    return invoke(CreateAgentEventUseCase, { ...draft, featuredMedia, agentId }, attempt, events)
  })
})
