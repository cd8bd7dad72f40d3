/*
 * Runs the licence step: look up the entered licence, then send a code, continue with one already
 * sent, or appeal when an obstacle stands in the way. The agentVerification store holds the state,
 * and lookUpLicense, sendCode and addAppeal are given or belong to that store, so their results
 * come back as a new render. That render picks the section under the input and the one action in
 * the footer.
 */
import { KeyboardScrollView } from '@platform/input/KeyboardScrollView'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { useVimble } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { type ScrollView, StyleSheet, View } from 'react-native'
import { LicenseType, LicenseTypeLengthMap, VerificationStep } from '../../../base/constants/agentVerification'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useAnalytics } from '../../../base/hooks/useAnalytics'
import { useStore } from '../../../stores/StoreProvider'
import { LicenseInputSection } from './LicenseInputSection'
import { lookUpLicense } from './lookUpLicense'
import { MobileVerificationSection } from './MobileVerificationSection'
import { obstacleOf } from './obstacle'
import { ProfileSection } from './ProfileSection'
import { sendCode } from './sendCode'
import { useCloseFlow } from './useCloseFlow'
import { VAFooter } from './VAFooter'
import { VERIFIED_AGENTS_VIEWS_IDS } from './viewIds'
import { WarningSection } from './WarningSection'

/** First step: the agent enters a licence, and sees where the code will be sent. */
export const LicenseVerification = observer(() => {
  const { agentVerification: verification, profile } = useStore()
  const { formatMessage } = useLocalize()
  const { othersAnalytics } = useAnalytics()
  const { spacing } = useVimble()
  const closeFlow = useCloseFlow()
  const { licenseType, licenseNumber, error, isLoading, isOtpSent, isAppealLoading } = verification
  // Requires the exact length for the chosen type. If a type needs 5 digits, 4 digits leave the
  // look-up button disabled and make lookUp return early.
  const isComplete = licenseNumber.length === LicenseTypeLengthMap[licenseType]
  const obstacle = obstacleOf(verification)
  /** Error of the licence look-up. Empty once a code can be sent, because `error` is then about sending the code. */
  const licenseError = verification.canSendOtp ? '' : error

  // Scroll to the result of the licence look-up, which would be out of view on small phones.
  const page = useRef<ScrollView>(null)
  // The first non-empty value wins, so an appeal's response replaces the licence details as the
  // outcome, and an error counts only when neither is there.
  const outcome = verification.appealResponse || verification.lpephDetails || error
  // Starts with the outcome found on opening, so a result kept in the store from before doesn't
  // scroll the page on mount.
  const lastOutcome = useRef(outcome)
  useEffect(() => {
    // An outcome that was cleared is recorded below too, so the same error text scrolls again when
    // it returns after being cleared.
    if (outcome && outcome !== lastOutcome.current) page.current?.scrollToEnd()
    lastOutcome.current = outcome
  }, [outcome])

  const lookUp = () => {
    // The number field can submit at any time, even when the footer's button is disabled or offers
    // another action, so the checks are made here as well. `isLoading` is read from the store at
    // the time of the call, not from the last render.
    if (!isComplete || verification.isLoading) return
    void lookUpLicense({
      verification,
      agencyName: profile.profileData.agency?.name,
      formatMessage,
      report: (license, outcome) => othersAnalytics.sendAnalytics('verified_agent_license_lookup', { license, outcome })
    })
  }
  // Look up the licence again on opening: the register may have been corrected. A code that was sent stays valid.
  const lookUpAgain = useEffectEvent(() => {
    // Needs details from an earlier look-up, so a first visit with nothing looked up sends no
    // request.
    if (verification.lpephDetails && !verification.otpId) lookUp()
  })
  // The empty dependency list runs this once per mount. useEffectEvent lets it use the current
  // lookUp without listing it, which would otherwise repeat the look-up whenever the function
  // changed.
  useEffect(() => lookUpAgain(), [])

  const appeal = async () => {
    if (verification.isAppealLoading) return
    // Remembered before the await and compared in the catch: if the licence was changed meanwhile,
    // the failure belongs to the old one and its message is dropped.
    const { licenseVersion } = verification
    verification.setError('')
    try {
      await verification.addAppeal()
    } catch {
      if (verification.licenseVersion === licenseVersion)
        verification.setError(formatMessage({ id: 'agent_verification_modal.appeal.failed' }))
    }
  }

  // The order of the checks matters. An obstacle comes first, so neither sending nor continuing is
  // offered while one exists, and an appeal that was answered leaves only closing the flow. A code
  // already sent comes before canSendOtp, or the agent would be asked to send another. Looking up
  // is what remains.
  const renderFooter = () => {
    if (obstacle && verification.appealResponse)
      return <VAFooter footerText="agent_verification_modal.success.done" disabled={false} onSubmit={closeFlow} />
    if (obstacle)
      return (
        <VAFooter
          footerText="agent_verification_modal.appeal.button"
          disabled={false}
          showLoading={isAppealLoading}
          onSubmit={() => void appeal()}
        />
      )
    // The code that was sent is still valid, so let the agent continue without a new one.
    if (verification.otpId)
      return (
        <VAFooter
          footerText="agent_verification_modal.license_step.continue"
          disabled={false}
          onSubmit={() => verification.setVerificationStep(VerificationStep.OtpVerification)}
        />
      )
    if (verification.canSendOtp)
      return (
        <VAFooter
          footerText="agent_verification_modal.license_step.send_code"
          disabled={false}
          showLoading={isOtpSent}
          onSubmit={() => void sendCode(verification, formatMessage)}
        />
      )
    return (
      <VAFooter
        footerText="agent_verification_modal.license_step.look_up"
        disabled={!isComplete}
        showLoading={isLoading}
        onSubmit={lookUp}
      />
    )
  }
  // ProfileSection, the input and the snackbar spacer are always present, while the warning and
  // the mobile number exclude each other. The footer sits outside the scroll view, so it stays in
  // place while the page scrolls.
  return (
    <View testID={VERIFIED_AGENTS_VIEWS_IDS.LICENSE_VERIFICATION.CONTAINER} style={styles.page}>
      <KeyboardScrollView
        ref={page}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ padding: spacing('x4'), gap: spacing('x5') }}
      >
        <ProfileSection />
        <LicenseInputSection isRefused={licenseError !== ''} onSubmit={lookUp} />
        {obstacle && <WarningSection obstacle={obstacle} />}
        {!obstacle && licenseType === LicenseType.Ren && <MobileVerificationSection error={licenseError} />}
        <SnackbarSpacer />
      </KeyboardScrollView>
      {renderFooter()}
    </View>
  )
})

const styles = StyleSheet.create({ page: { flex: 1 } })
