import type { UserEntity } from '@core/database/UserEntity'
import { failure, type Result, succeededOr } from '@core/results/Result'
import { type Invoke, invokeAtom } from '@core/results/rootContainer'
import { type Atom, atom, type Getter, type WritableAtom } from 'jotai'
import { firstValueFrom, lastValueFrom, type Observable } from 'rxjs'
import { LoadCurrentUserUseCase } from '../../account/LoadCurrentUserUseCase'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { listingCreationIdAtom } from '../../flow/routeAtoms'

/** The draft that is being edited, with its listing's ID and its agent. */
export interface Editing {
  draftId: string
  /** ID of the listing on the server. */
  listingId: number | string
  user: UserEntity
}

type OperationAtoms<Request, T> = [
  actionAtom: WritableAtom<null, [Request], Promise<Result<T>>>,
  resultAtom: Atom<Result<T> | undefined>
]

/**
 * Creates the atoms of a gallery operation: one that sends the request and resolves to its result, and one with the
 * latest result. Requests continue after their screen has closed.
 */
export function bindOperation<Request, T>(
  run: (invoke: Invoke, request: Request, editing: Editing, get: Getter) => Observable<Result<T>>
): OperationAtoms<Request, T> {
  const latestResultAtom = atom<Result<T> | undefined>(undefined)

  const actionAtom = atom(null, async (get, set, request: Request): Promise<Result<T>> => {
    const invoke = get(invokeAtom)
    const user = succeededOr(await firstValueFrom(invoke(LoadCurrentUserUseCase)), undefined)
    const draftId = get(listingCreationIdAtom)
    const listingId = get(draftFieldFamily('listingId'))
    const isReady = user && draftId && listingId
    const result = isReady
      ? await lastValueFrom(run(invoke, request, { draftId, listingId, user }, get))
      : failure(new Error('There is no saved listing yet'))
    set(latestResultAtom, result)
    return result
  })

  return [actionAtom, atom(get => get(latestResultAtom))]
}
