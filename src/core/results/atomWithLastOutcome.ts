import { type Atom, atom } from 'jotai'
import type { Result } from './Result'

/**
 * The result, but while it loads anew the outcome before, success or failure. So a screen keeps its content
 * or its failure view until there is something else to show. Whether it is loading, the result itself says.
 */
export function atomWithLastOutcome<R extends Result<unknown> | null | undefined>(resultAtom: Atom<R>): Atom<R> {
  const lastAtom = atom(() => ({ outcome: undefined as R | undefined }))
  return atom(get => {
    const result = get(resultAtom)
    const last = get(lastAtom)
    if (result?.status !== 'loading') last.outcome = result
    return last.outcome ?? result
  })
}
