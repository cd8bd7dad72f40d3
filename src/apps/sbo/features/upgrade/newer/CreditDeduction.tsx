import { deductionOf, type PricedListing } from '../../../base/quotes/purchaseOf'
import type { TierOption } from '../../../base/quotes/Quote'
import { useUser } from '../../../stores/user/useUser'
import { amountsOf } from '../amountsOf'
import { TotalDeduction } from '../summary/TotalDeduction'

interface CreditDeductionProps {
  /** With the choice of the agent. */
  options?: readonly TierOption[]
  listing: PricedListing
}

/** What the chosen tier takes, and what that leaves. Nothing while there is nothing to buy. */
export function CreditDeduction({ options, listing }: CreditDeductionProps) {
  const isCreditFlattening = useUser().user?.featureToggle?.isCreditFlattening
  const chosen = options?.find(({ selected }) => selected)
  const deduction = chosen?.disabled ? undefined : deductionOf(chosen, listing, isCreditFlattening)
  return deduction ? <TotalDeduction amounts={amountsOf(deduction, isCreditFlattening)} /> : null
}
