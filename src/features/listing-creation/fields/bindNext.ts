import { soon } from '@core/network/soon'
import { failure } from '@core/results/Result'
import { type Atom, atom, type Getter, type WritableAtom } from 'jotai'
import type { CheckAtom } from './bindCheck'
import { settleEditsAtom } from './edits'
import { isUnreachable, UncheckedError } from './isUnreachable'

/** What is wrong, or "unchecked" where nothing is known to be, but a check's service was out of reach. */
export type NextOutcome = readonly string[] | 'unchecked' | undefined

const unchecked = failure(new UncheckedError('Nobody has judged it in time'))

type NextAtoms = [
  nextActionAtom: WritableAtom<null, [proceed?: (() => void) | undefined, isSilent?: boolean], Promise<NextOutcome>>,
  nextActionResultAtom: Atom<boolean | undefined>
]

/**
 * A step's Next. It stores what still waits, runs these checks together, so that each field shows its own error, and
 * goes on when none has failed. The second atom tells whether one has. A silent run shows nothing of it.
 * Where `goesOnUnchecked`, it waits five seconds at most for a service that judges, and goes on without it.
 */
export function bindNext(
  checks: readonly CheckAtom[],
  goesOnUnchecked: (get: Getter) => boolean = () => false
): NextAtoms {
  const failedAtom = atom<boolean | undefined>(undefined)
  const runsAtom = atom(() => ({ newest: 0 }))

  const nextActionAtom = atom(
    null,
    async (get, set, proceed?: () => void, isSilent?: boolean): Promise<NextOutcome> => {
      const runs = get(runsAtom)
      const own = isSilent ? undefined : ++runs.newest
      await set(settleEditsAtom)
      const mayBeUnchecked = Boolean(proceed) && goesOnUnchecked(get)
      const verdicts = await Promise.all(
        checks.map(async check => {
          const verdict = set(check, isSilent)
          return mayBeUnchecked ? ((await soon(verdict)) ?? unchecked) : verdict
        })
      )
      const isUnchecked = verdicts.some(isUnreachable)
      const errors = verdicts.flatMap((verdict, place) =>
        verdict.status === 'failure' && !isUnreachable(verdict) ? `${place} ${verdict.exception}` : []
      )
      const hasFailed = errors.length > 0
      if (own === runs.newest) {
        if (!hasFailed && (!isUnchecked || mayBeUnchecked)) proceed?.()
        set(failedAtom, hasFailed || (isUnchecked ? undefined : false))
      }
      return hasFailed ? errors : isUnchecked && !mayBeUnchecked ? 'unchecked' : undefined
    }
  )

  return [nextActionAtom, atom(get => get(failedAtom))]
}
