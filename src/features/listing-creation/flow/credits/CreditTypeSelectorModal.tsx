import { CurrencyTypeCode } from '@service/dorvelle-api/adProductCodes'
import { useLastShown } from '@vimble/foundation/useLastShown'
import { Text } from '@vimble/packages/listing-creation'
import { Button } from '@vimble/packages/listing-creation/Button'
import { RadioGroup } from '@vimble/packages/listing-creation/RadioGroup'
import { VimbleCompactModal } from '@vimble/packages/listing-creation/VimbleCompactModal'
import { useAtomValue, useSetAtom } from 'jotai'
import { useState } from 'react'
import { shouldShowPlatformPostingAtom } from '../../posting/platforms/productAtoms'
import { useTexts } from '../../texts/useTexts'
import { currentUserAtom, selectedCreditTypeAtom } from '../accountAtoms'
import { listingCreationAlertAtom } from '../frame/stepAlertAtoms'
import { useHostNavigation } from '../leaving/HostNavigation'
import { creditConversionUrlParamAtom } from '../routeAtoms'
import { getUapAnalyticsPayload, toUapCreditType, uapAnalyticsAction } from '../uapAnalytics'
import { useFlowTracker } from '../useFlowTracker'
import { CreditTypeValue, changeCreditTypeAtom } from './changeCreditTypeAtom'
import { CreditNavigationPage, navigateToCreditPage } from './creditPages'

interface CreditTypeSelectorModalProps {
  isVisible: boolean
  toggle: () => void
}

const { TopUpUniversalCredit, CreditConversion } = CreditNavigationPage

/** Lets the agent choose the kind of credits that pays for posting. */
export function CreditTypeSelectorModal({ isVisible, toggle }: CreditTypeSelectorModalProps) {
  const t = useTexts()
  const track = useFlowTracker()
  const host = useHostNavigation()
  const user = useAtomValue(currentUserAtom)
  const selected = useAtomValue(selectedCreditTypeAtom)
  const conversionAddress = useAtomValue(creditConversionUrlParamAtom)
  const change = useSetAtom(changeCreditTypeAtom)
  const setAlert = useSetAtom(listingCreationAlertAtom)
  const [isExplaining, setExplaining] = useState(false)
  const hasExplanation = useLastShown(isExplaining, isVisible)
  const [isChanging, setChanging] = useState(false)

  // For agents with an account on only one marketplace, use texts that don't mention a second one.
  const textSuffix = useAtomValue(shouldShowPlatformPostingAtom) ? '' : '_alone'

  const close = () => {
    setExplaining(false)
    toggle()
  }

  async function handleCreditTypeChange(choice?: CreditTypeValue) {
    setChanging(true)
    const outcome = await change(choice).finally(() => setChanging(false))
    if (outcome.kind === 'nothing') return
    if (outcome.kind === 'headsUp') return setExplaining(true)
    if (outcome.kind === 'changed') {
      track(uapAnalyticsAction.clickChangeCreditType, {
        ...getUapAnalyticsPayload(user),
        credit_type: toUapCreditType(outcome.code)
      })
    }
    const { failingStep } = outcome
    if (failingStep) {
      const isBlocked = outcome.kind === 'blocked'
      setAlert({
        isVisible: true,
        color: 'orange',
        title: isBlocked ? t('switch_unavailable') : undefined,
        description: t(isBlocked ? 'switch_unavailable_ac' : 'missing_required_fields_description', {
          step: t(failingStep)
        }),
        step: failingStep
      })
    }
    close()
  }

  function open(page: CreditNavigationPage) {
    const { clickTopupUc, clickConvertUc } = uapAnalyticsAction
    track(page === TopUpUniversalCredit ? clickTopupUc : clickConvertUc, getUapAnalyticsPayload(user))
    close()
    navigateToCreditPage(host, page, undefined, conversionAddress)
  }

  return (
    <VimbleCompactModal
      isVisible={isVisible}
      headline={t(hasExplanation ? `universal_credit_heads_up_title${textSuffix}` : 'credit_type_title')}
      dataAutomationId="credit-type"
      onClose={close}
      onBackdropPress={close}
    >
      {hasExplanation ? (
        <>
          <VimbleCompactModal.Body>
            <Text typography="body/s">{t(`universal_credit_heads_up_description${textSuffix}`)}</Text>
          </VimbleCompactModal.Body>
          <VimbleCompactModal.Footer
            id="universal-credit-heads-up"
            secondaryLabel={t('not_now')}
            onPressSecondary={close}
            isSecondaryDisabled={isChanging}
            primaryLabel={t('universal_credit_heads_up_accept')}
            isPrimaryLoading={isChanging}
            onPressPrimary={() => handleCreditTypeChange(CreditTypeValue.Universal)}
          />
        </>
      ) : (
        <VimbleCompactModal.Body>
          <RadioGroup
            value={selected === CurrencyTypeCode.UniversalCredit ? CreditTypeValue.Universal : CreditTypeValue.Ad}
            onValueChange={handleCreditTypeChange}
            disabled={isChanging}
          >
            <RadioGroup.Radio value={CreditTypeValue.Ad}>
              <RadioGroup.Radio.Label>{t('ad_credits')}</RadioGroup.Radio.Label>
            </RadioGroup.Radio>
            <RadioGroup.Radio value={CreditTypeValue.Universal}>
              <RadioGroup.Radio.Label>{t('universal_credits')}</RadioGroup.Radio.Label>
            </RadioGroup.Radio>
          </RadioGroup>
          <Button type="link" onPress={() => open(TopUpUniversalCredit)}>
            <Button.Text>{t('top_up_universal_credits')}</Button.Text>
          </Button>
          <Button type="link" onPress={() => open(CreditConversion)}>
            <Button.Text>{t('convert_ad_credits')}</Button.Text>
          </Button>
        </VimbleCompactModal.Body>
      )}
    </VimbleCompactModal>
  )
}
