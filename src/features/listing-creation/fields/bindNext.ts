import { type Atom, atom, type WritableAtom } from 'jotai'
import type { CheckAtom } from './bindCheck'
import { settleEditsAtom } from './edits'
import { isUnreachable } from './isUnreachable'

/** What is wrong, or "unchecked" where nothing is known to be, but a check's service was out of reach. */
export type NextOutcome = readonly string[] | 'unchecked' | undefined

type NextAtoms = [
  nextActionAtom: WritableAtom<null, [proceed?: (() => void) | undefined, isSilent?: boolean], Promise<NextOutcome>>,
  nextActionResultAtom: Atom<boolean | undefined>
]

/**
 * A step's Next. It stores what still waits, runs these checks together, so that each field shows its own error, and
 * goes on when none has failed. The second atom tells whether one has. A silent run shows nothing of it.
 */
export function bindNext(checks: readonly CheckAtom[]): NextAtoms {
  const failedAtom = atom<boolean | undefined>(undefined)
  const runsAtom = atom(() => ({ newest: 0 }))

  const nextActionAtom = atom(
    null,
    async (get, set, proceed?: () => void, isSilent?: boolean): Promise<NextOutcome> => {
      const runs = get(runsAtom)
      const own = isSilent ? undefined : ++runs.newest
      await set(settleEditsAtom)
      const verdicts = await Promise.all(checks.map(check => set(check, isSilent)))
      const isUnchecked = verdicts.some(isUnreachable)
      const errors = verdicts.flatMap((verdict, place) =>
        verdict.status === 'failure' && !isUnreachable(verdict) ? `${place} ${verdict.exception}` : []
      )
      const hasFailed = errors.length > 0
      if (own === runs.newest) {
        if (!hasFailed && !isUnchecked) proceed?.()
        set(failedAtom, hasFailed || (isUnchecked ? undefined : false))
      }
      return hasFailed ? errors : isUnchecked ? 'unchecked' : undefined
    }
  )

  return [nextActionAtom, atom(get => get(failedAtom))]
}
