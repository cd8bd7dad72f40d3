import { type Atom, atom, type WritableAtom } from 'jotai'
import type { CheckAtom } from './bindCheck'
import { settleEditsAtom } from './edits'

type NextAtoms = [
  nextActionAtom: WritableAtom<null, [proceed?: (() => void) | undefined], Promise<void>>,
  nextActionResultAtom: Atom<boolean | undefined>
]

/**
 * A step's Next. It stores what still waits, runs these checks together, so that each field shows its own error, and
 * goes on when none has failed. The second atom tells whether one has.
 */
export function bindNext(checks: readonly CheckAtom[]): NextAtoms {
  const failedAtom = atom<boolean | undefined>(undefined)
  const runsAtom = atom(() => ({ newest: 0 }))

  const nextActionAtom = atom(null, async (get, set, proceed?: () => void) => {
    const runs = get(runsAtom)
    const own = ++runs.newest
    await set(settleEditsAtom)
    const verdicts = await Promise.all(checks.map(check => set(check)))
    if (own !== runs.newest) return
    const hasFailed = verdicts.some(({ status }) => status === 'failure')
    if (!hasFailed) proceed?.()
    set(failedAtom, hasFailed)
  })

  return [nextActionAtom, atom(get => get(failedAtom))]
}
