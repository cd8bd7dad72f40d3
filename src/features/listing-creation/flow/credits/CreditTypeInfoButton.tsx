import { CurrencyTypeCode } from '@service/dorvelle-api/adProductCodes'
import { AdCreditFill } from '@vimble/icons/AdCreditFill'
import { UniversalCreditFill } from '@vimble/icons/UniversalCreditFill'
import { useAtomValue } from 'jotai'
import { useState } from 'react'
import { useTexts } from '../../texts/useTexts'
import { currentUserAtom, selectedCreditTypeAtom } from '../accountAtoms'
import { HeaderButton } from '../header/HeaderButton'
import { unifiedAdProductAppEnabledAtom } from '../routeAtoms'
import { getUapAnalyticsPayload, uapAnalyticsAction } from '../uapAnalytics'
import { useFlowTracker } from '../useFlowTracker'
import { CreditTypeSelectorModal } from './CreditTypeSelectorModal'

/** Shows which type of credits the agent pays with, and lets them switch to the other type. */
export function CreditTypeInfoButton() {
  const t = useTexts()
  const track = useFlowTracker()
  const user = useAtomValue(currentUserAtom)
  const isUniversal = useAtomValue(selectedCreditTypeAtom) === CurrencyTypeCode.UniversalCredit
  const [isOpen, setOpen] = useState(false)
  if (!useAtomValue(unifiedAdProductAppEnabledAtom)) return null

  // Don't use `setOpen(open => !open)`, because a delayed second call would reopen the selector.
  const toggle = () => setOpen(!isOpen)
  const press = () => {
    track(uapAnalyticsAction.clickCredit, getUapAnalyticsPayload(user))
    toggle()
  }
  return (
    <>
      <HeaderButton
        icon={isUniversal ? UniversalCreditFill : AdCreditFill}
        label={t(isUniversal ? 'universal_credits' : 'ad_credits')}
        onPress={press}
      />
      <CreditTypeSelectorModal isVisible={isOpen} toggle={toggle} />
    </>
  )
}
