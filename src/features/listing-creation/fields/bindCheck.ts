import type { ObservableUseCase } from '@core/results/ObservableUseCase'
import type { Result } from '@core/results/Result'
import { invokeAtom } from '@core/results/rootContainer'
import { type Atom, atom, type Getter, type WritableAtom } from 'jotai'
import { lastValueFrom, tap } from 'rxjs'
import { listingCreationIdAtom } from '../flow/routeAtoms'

/** Runs a check and gives its verdict, to whoever waits for it. */
export type CheckAtom<T = unknown> = WritableAtom<null, [], Promise<Result<T>>>

export interface CheckOptions<Flags extends unknown[], T> {
  validate: new (...collaborators: never[]) => ObservableUseCase<[draftId: string, ...flags: Flags], T>
  /** What the Validate use case takes after the draft's id. */
  flags?: (get: Getter) => Flags
}

/** A check without a field of its own, such as that of a width and a length together. */
export function bindCheck<Flags extends unknown[], T>({
  validate,
  flags
}: CheckOptions<Flags, T>): [validateAction: CheckAtom<T>, validateResultAtom: Atom<Result<T> | undefined>] {
  const resultAtom = atom<Result<T> | undefined>(undefined)
  const checksAtom = atom(() => ({ newest: 0 }))

  const validateAction = atom(null, (get, set) => {
    const checks = get(checksAtom)
    const own = ++checks.newest
    const draftId = get(listingCreationIdAtom)
    if (!draftId) throw new Error('There is no draft yet')
    const verdicts = get(invokeAtom)(validate, draftId, ...(flags?.(get) ?? ([] as unknown as Flags)))
    return lastValueFrom(
      verdicts.pipe(
        tap(verdict => {
          if (own === checks.newest) set(resultAtom, verdict)
        })
      )
    )
  })

  return [validateAction, atom(get => get(resultAtom))]
}
