import { type Atom, atom } from 'jotai'
import type { Result } from './Result'

/**
 * Returns an atom with the result or, while the result reloads, with the last success or failure. Screens keep their
 * content or failure view until there is a new one. To check whether the result is loading, use the result itself.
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
