import { bestEffort } from '@core/network/bestEffort'
import { CurrencyTypeCode } from '@service/dorvelle-api/adProductCodes'
import { atom } from 'jotai'
import { universalCreditHeadsUpRecord } from '../../account/universalCreditHeadsUpRecord'
import type { TextKey } from '../../texts/useTexts'
import { selectedCreditTypeAtom, universalCreditHeadsUpShownInFlowAtom } from '../accountAtoms'
import { currentScreenAtom, firstStepInErrorAtom, validationActionsAtom } from '../header/headerAtoms'
import { Screen } from '../Screen'

/** Maximum number of times that universal credits are explained on one phone. */
export const MAXIMUM_MODAL_VISIBILITY_COUNT = 5

export const CreditTypeValue = { Universal: 'universal', Ad: 'ad' } as const
export type CreditTypeValue = (typeof CreditTypeValue)[keyof typeof CreditTypeValue]

const currencies = {
  [CreditTypeValue.Universal]: CurrencyTypeCode.UniversalCredit,
  [CreditTypeValue.Ad]: CurrencyTypeCode.AdCredit
} as const

type Outcome =
  | { kind: 'nothing' }
  /** The agent first has to see the explanation of universal credits. */
  | { kind: 'headsUp' }
  | { kind: 'changed'; code: CurrencyTypeCode; failingStep?: TextKey }
  /** A step has errors, and until those are fixed, prices in the other kind of credits can't be loaded. */
  | { kind: 'blocked'; failingStep: TextKey }

const pricedSteps: readonly string[] = [Screen.PlatformPosting, Screen.Preview]

/** Changes the kind of credits that the agent pays with, and resolves to the outcome. */
export const changeCreditTypeAtom = atom(null, async (get, set, creditType?: CreditTypeValue): Promise<Outcome> => {
  const code = creditType && currencies[creditType]
  if (!code || code === get(selectedCreditTypeAtom)) return { kind: 'nothing' }
  // Don't wait long for the checks. Until they finish, the steps keep their previous results.
  await bestEffort(set(validationActionsAtom))
  const failing = get(firstStepInErrorAtom)
  // Ignore errors in the steps with prices: if they are due to a lack of credits, switching can solve them.
  const failingStep = failing && !pricedSteps.includes(failing.screen) ? failing.title : undefined
  if (failingStep && pricedSteps.includes(get(currentScreenAtom))) return { kind: 'blocked', failingStep }

  if (creditType === CreditTypeValue.Universal) {
    const wasExplained =
      universalCreditHeadsUpRecord.get() >= MAXIMUM_MODAL_VISIBILITY_COUNT || get(universalCreditHeadsUpShownInFlowAtom)
    if (!wasExplained) {
      universalCreditHeadsUpRecord.increment()
      set(universalCreditHeadsUpShownInFlowAtom, true)
      return { kind: 'headsUp' }
    }
  }
  set(selectedCreditTypeAtom, code)
  return { kind: 'changed', code, failingStep: creditType === CreditTypeValue.Ad ? failingStep : undefined }
})
