import { bestEffort } from '@core/network/bestEffort'
import { failure } from '@core/results/Result'
import { type Atom, atom, type Getter, type WritableAtom } from 'jotai'
import type { CheckAtom } from './bindCheck'
import { flushEditsAtom } from './edits'
import { isUnreachable, UncheckedError } from './isUnreachable'

/**
 * The errors, or "unchecked" if there are none, but a check couldn't reach its service. Undefined if all checks have
 * passed.
 */
export type NextOutcome = readonly string[] | 'unchecked' | undefined

const unchecked = failure(new UncheckedError('The check timed out'))

type NextAtoms = [
  nextActionAtom: WritableAtom<null, [proceed?: (() => void) | undefined, isSilent?: boolean], Promise<NextOutcome>>,
  nextActionResultAtom: Atom<boolean | undefined>
]

/**
 * Creates the atoms of a step's Next button. The first one stores pending edits, runs all checks, so that each field
 * shows its own error, and calls `proceed` if none has failed. The second one is true if a check has failed. With
 * `isSilent`, the agent sees no errors. If `canProceedUnchecked` returns true, Next waits five seconds at most for each
 * check, and continues without its result.
 */
export function bindNext(
  checks: readonly CheckAtom[],
  canProceedUnchecked: (get: Getter) => boolean = () => false
): NextAtoms {
  const failedAtom = atom<boolean | undefined>(undefined)
  const runsAtom = atom(() => ({ newest: 0 }))

  const nextActionAtom = atom(
    null,
    async (get, set, proceed?: () => void, isSilent?: boolean): Promise<NextOutcome> => {
      const runs = get(runsAtom)
      const runNumber = isSilent ? undefined : ++runs.newest
      await set(flushEditsAtom)
      const mayBeUnchecked = Boolean(proceed) && canProceedUnchecked(get)
      const verdicts = await Promise.all(
        checks.map(async check => {
          const verdict = set(check, isSilent)
          return mayBeUnchecked ? ((await bestEffort(verdict)) ?? unchecked) : verdict
        })
      )
      const isUnchecked = verdicts.some(isUnreachable)
      const errors = verdicts.flatMap((verdict, place) =>
        verdict.status === 'failure' && !isUnreachable(verdict) ? `${place} ${verdict.exception}` : []
      )
      const hasFailed = errors.length > 0
      if (runNumber === runs.newest) {
        if (!hasFailed && (!isUnchecked || mayBeUnchecked)) proceed?.()
        set(failedAtom, hasFailed || (isUnchecked ? undefined : false))
      }
      return hasFailed ? errors : isUnchecked && !mayBeUnchecked ? 'unchecked' : undefined
    }
  )

  return [nextActionAtom, atom(get => get(failedAtom))]
}
