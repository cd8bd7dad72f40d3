import { insightHomeKey } from '@core/database/insightHome'
import { Loading, type Result } from '@core/results/Result'
import { invokeAtom } from '@core/results/rootContainer'
import { atom } from 'jotai'
import { lastValueFrom, tap } from 'rxjs'
import { listingAtom } from '../../flow/draftAtoms'
import { listingCreationIdAtom } from '../../flow/routeAtoms'
import { flushEditsAtom } from '../edits'
import { LoadPriceInsightUseCase } from './LoadPriceInsightUseCase'
import { validatePriceAction } from './priceAtoms'

const homeAtom = atom(get => insightHomeKey(get(listingAtom) ?? {}))
const outcomeAtom = atom<{ home: string; result: Result<void> } | undefined>(undefined)
const loadsAtom = atom(() => ({ newest: 0 }))

/** Result of the latest comparison with similar homes. Undefined if there is none, or if the home has changed since. */
export const priceInsightResultAtom = atom(get => {
  const outcome = get(outcomeAtom)
  return outcome?.home === get(homeAtom) ? outcome.result : undefined
})

const runningAtom = atom(0)

/**
 * Whether prices are being compared. Don't use the result's status instead: after a price that was too low, it stays
 * "loading".
 */
export const isPriceInsightLoadingAtom = atom(get => get(runningAtom) > 0)

/** Compares the price with similar homes. If the price is too low, marks the field and resolves to false. */
export const loadPriceInsightActionAtom = atom(null, async (get, set): Promise<boolean> => {
  const loads = get(loadsAtom)
  const loadNumber = ++loads.newest
  set(runningAtom, count => count + 1)
  await set(flushEditsAtom)
  const home = get(homeAtom)
  set(outcomeAtom, { home, result: Loading })
  const verdict = await set(validatePriceAction)
  const draftId = get(listingCreationIdAtom)
  if (draftId && verdict.status !== 'failure' && loadNumber === loads.newest) {
    const insight = get(invokeAtom)(LoadPriceInsightUseCase, draftId)
    await lastValueFrom(insight.pipe(tap(result => loadNumber === loads.newest && set(outcomeAtom, { home, result }))))
  }
  set(runningAtom, count => count - 1)
  return verdict.status !== 'failure'
})
