import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { failure, Loading, type Result, succeededOr } from '@core/results/Result'
import { invokeAtom } from '@core/results/rootContainer'
import { type Atom, atom } from 'jotai'
import { firstValueFrom, lastValueFrom, tap } from 'rxjs'
import { LoadCurrentUserUseCase } from '../../account/LoadCurrentUserUseCase'
import type { FieldsVisibility } from '../../draft/fieldsVisibility'
import { UnansweredUpdateError, UnreadListingError } from '../../draft/sections/SavedListingRepository'
import { draftFieldFamily } from '../draftAtoms'
import { listingCreationIdAtom } from '../routeAtoms'
import { isSaveInDoubtAtom, savedListingAtom } from '../savedAtoms'
import { SaveListingUseCase, type SaveOptions, UnansweredCreateError } from './SaveListingUseCase'

type Saved = Result<ListingCreationEntity>

const resultAtom = atom<Saved | undefined>(undefined)
const savesAtom = atom(() => ({ newest: 0 }))

/** All else that fails does so before anything is sent, or is a refusal. */
const doubts = [UnansweredCreateError, UnansweredUpdateError, UnreadListingError]

/** A save is on its way, and nobody can take it back. */
export const isSavingAtom = atom(get => get(resultAtom)?.status === 'loading')

/** Whether the flavour's lists of listings are old. Whoever tells the flavour clears it. */
export const hasSavedAtom = atom(false)

/** How often this opening of the flow has changed the listing on the server. */
export const savedTimesAtom = atom(0)

export const saveListingUIAtom = atom(get => ({ isListingExisted: get(draftFieldFamily('listingId')) !== null }))

/** The outcome of the newest save, whatever the key. Who starts a save awaits its own. */
export const saveListingFamily = (_key?: unknown): Atom<Saved | undefined> => resultAtom

/** Whether the new listing may be on the server, although nobody has said so. */
export const isCreationInDoubtAtom = atom(get => {
  const saved = get(resultAtom)
  return saved?.status === 'failure' && saved.exception instanceof UnansweredCreateError
})

/** Sends the draft to the server. Await `settleEditsAtom` before. */
export const triggerSaveListingAtom = atom(
  null,
  async (get, set, visibility: FieldsVisibility, options?: SaveOptions): Promise<Saved> => {
    const saves = get(savesAtom)
    const own = ++saves.newest
    const show = (result: Saved) => {
      if (own === saves.newest) set(resultAtom, result)
      return result
    }
    show(Loading)
    const invoke = get(invokeAtom)
    const draftId = get(listingCreationIdAtom)
    if (!draftId) return show(failure(new Error('Listing Creation ID is required to save listing')))
    const user = succeededOr(await firstValueFrom(invoke(LoadCurrentUserUseCase)), undefined)
    if (!user?.id) return show(failure(new Error('User ID is required to save listing')))

    const saved = await lastValueFrom(invoke(SaveListingUseCase, draftId, user.id, visibility, options).pipe(tap(show)))
    if (saved.status === 'success') {
      set(savedListingAtom, saved.data)
      set(savedTimesAtom, times => times + 1)
    }
    const isInDoubt = saved.status === 'failure' && doubts.some(type => saved.exception instanceof type)
    if (saved.status === 'success' || isInDoubt) {
      set(isSaveInDoubtAtom, isInDoubt)
      // After an unclear answer, the agent is told to look there.
      set(hasSavedAtom, true)
    }
    return saved
  }
)
