import { type Atom, atom, type WritableAtom } from 'jotai'
import type { CheckAtom } from './bindCheck'
import { settleEditsAtom } from './edits'
import { isUnreachable } from './isUnreachable'

/** Tells that nothing is known to be missing, but that a check's service was out of reach. */
export type NextOutcome = 'unchecked' | undefined

type NextAtoms = [
  nextActionAtom: WritableAtom<null, [proceed?: (() => void) | undefined], Promise<NextOutcome>>,
  nextActionResultAtom: Atom<boolean | undefined>
]

/**
 * A step's Next. It stores what still waits, runs these checks together, so that each field shows its own error, and
 * goes on when none has failed. The second atom tells whether one has.
 */
export function bindNext(checks: readonly CheckAtom[]): NextAtoms {
  const failedAtom = atom<boolean | undefined>(undefined)
  const runsAtom = atom(() => ({ newest: 0 }))

  const nextActionAtom = atom(null, async (get, set, proceed?: () => void): Promise<NextOutcome> => {
    const runs = get(runsAtom)
    const own = ++runs.newest
    await set(settleEditsAtom)
    const verdicts = await Promise.all(checks.map(check => set(check)))
    if (own !== runs.newest) return undefined
    const isUnchecked = verdicts.some(isUnreachable)
    const hasFailed = verdicts.some(verdict => verdict.status === 'failure' && !isUnreachable(verdict))
    if (!hasFailed && !isUnchecked) proceed?.()
    set(failedAtom, hasFailed || (isUnchecked ? undefined : false))
    return isUnchecked && !hasFailed ? 'unchecked' : undefined
  })

  return [nextActionAtom, atom(get => get(failedAtom))]
}
