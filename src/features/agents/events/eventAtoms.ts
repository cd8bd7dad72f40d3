import { createActionAtoms } from '@core/results/createActionAtoms'
import { atom } from 'jotai'
import { applyMaskingToString } from '../parts/masking/applyMaskingToString'
import { agentProfileAtom } from '../state/profileAtoms'
import { DeleteAgentEventUseCase } from './eventUseCases'

/** Undefined if the agent's subscription package doesn't include events. */
export const agentEventsAtom = atom(get =>
  get(agentProfileAtom)?.agentEvents?.map(event => ({
    ...event,
    eventName: applyMaskingToString(event.eventName ?? ''),
    description: applyMaskingToString(event.description ?? '')
  }))
)

export const deleteEventAtoms = createActionAtoms((invoke, _get, event: { agentId: number; eventId: number }) =>
  invoke(DeleteAgentEventUseCase, event)
)
export const [deleteEventActionAtom, deleteEventResultAtom] = deleteEventAtoms
