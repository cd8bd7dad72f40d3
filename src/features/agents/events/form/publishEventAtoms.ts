import type { ProfileMedia } from '@core/agent-profile/AgentProfile'
import type { EventDraft } from '@core/agent-profile/ProfileEvent'
import { atomsOnRequest } from '@core/results/atomsOnRequest'
import { success } from '@core/results/Result'
import { atom } from 'jotai'
import { of, switchMap, tap } from 'rxjs'
import { agentIdAtom } from '../../state/hostAtoms'
import { agentProfileAtom } from '../../state/profileAtoms'
import { CreateAgentEventUseCase, type Unconfirmed, UploadMediaUseCase } from '../eventUseCases'
import { eventThumbnailAtom } from './eventFormAtoms'

/** What earlier attempts have left: the next one does only what is still missing. */
const attemptsAtom = atom(() => ({ uploaded: new Map<string, ProfileMedia>(), unconfirmed: {} as Unconfirmed }))

/** Uploads the picture that the agent has picked, and then adds the event. */
export const publishEventAtoms = atomsOnRequest((invoke, get, draft: EventDraft) => {
  const agentId = Number(get(agentIdAtom))
  const events = get(agentProfileAtom)?.agentEvents ?? []
  const { uploaded, unconfirmed } = get(attemptsAtom)
  const create = (featuredMedia: ProfileMedia[]) =>
    invoke(CreateAgentEventUseCase, { ...draft, featuredMedia, agentId }, unconfirmed, events).pipe(
      tap(({ status }) => {
        if (status === 'success') unconfirmed.known = undefined
      })
    )

  const picked = get(eventThumbnailAtom)
  if (!picked) return create(draft.featuredMedia)
  const { mediaUrl: uri, mimeType: type } = picked
  const there = uploaded.get(uri)
  return (there ? of(success(there)) : invoke(UploadMediaUseCase, { uri, type, agentId })).pipe(
    switchMap(result => {
      if (result.status !== 'success') return of(result)
      uploaded.set(uri, result.data)
      return create([result.data])
    })
  )
})
