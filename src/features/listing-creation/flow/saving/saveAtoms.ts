import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { failure, Loading, type Result, succeededOr } from '@core/results/Result'
import { invokeAtom } from '@core/results/rootContainer'
import { type Atom, atom } from 'jotai'
import { firstValueFrom, lastValueFrom, tap } from 'rxjs'
import { LoadCurrentUserUseCase } from '../../account/LoadCurrentUserUseCase'
import type { FieldsVisibility } from '../../draft/fieldsVisibility'
import { UnconfirmedUpdateError, UnreadListingError } from '../../draft/sections/SavedListingRepository'
import { draftFieldFamily } from '../draftAtoms'
import { listingCreationIdAtom } from '../routeAtoms'
import { isSaveUnconfirmedAtom, savedListingAtom } from '../savedAtoms'
import { SaveListingUseCase, type SaveOptions, UnconfirmedCreateError } from './SaveListingUseCase'

type Saved = Result<ListingCreationEntity>

const resultAtom = atom<Saved | undefined>(undefined)
const savesAtom = atom(() => ({ newest: 0 }))

/** Errors after which the listing may have been saved anyway. After all other errors, nothing was saved. */
const unconfirmedErrors = [UnconfirmedCreateError, UnconfirmedUpdateError, UnreadListingError]

/** Whether a save is running. Saves can't be cancelled. */
export const isSavingAtom = atom(get => get(resultAtom)?.status === 'loading')

/** Whether the host app still has to be notified that the listing has changed on the server. */
export const hasSavedAtom = atom(false)

/** How often the listing or its media may have changed on the server during this visit. */
export const savedTimesAtom = atom(0)

export const saveListingUIAtom = atom(get => ({ isListingExisted: get(draftFieldFamily('listingId')) !== null }))

/**
 * Returns an atom with the result of the latest save. Ignores the key. To get the result of your own save, await that
 * save.
 */
export const saveListingFamily = (_key?: unknown): Atom<Saved | undefined> => resultAtom

/** Whether the new listing may exist on the server, although that was never confirmed. */
export const isCreationUnconfirmedAtom = atom(get => {
  const saved = get(resultAtom)
  return saved?.status === 'failure' && saved.exception instanceof UnconfirmedCreateError
})

/** Saves the draft on the server. Await `flushEditsAtom` first. */
export const triggerSaveListingAtom = atom(
  null,
  async (get, set, visibility: FieldsVisibility, options?: SaveOptions): Promise<Saved> => {
    const saves = get(savesAtom)
    const saveNumber = ++saves.newest
    const show = (result: Saved) => {
      if (saveNumber === saves.newest) set(resultAtom, result)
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
    const isUnconfirmed = saved.status === 'failure' && unconfirmedErrors.some(type => saved.exception instanceof type)
    if (saved.status === 'success' || isUnconfirmed) {
      set(isSaveUnconfirmedAtom, isUnconfirmed)
      // After a lost response, the agent is asked to look for the listing in the lists, so these have to be reloaded.
      set(hasSavedAtom, true)
    }
    return saved
  }
)
