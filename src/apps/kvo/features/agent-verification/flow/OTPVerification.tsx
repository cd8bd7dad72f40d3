/*
 * Takes the one-time code, verifies it, and lets the agent ask for another. The typed code is
 * local state, while the error, the loading flags and the time of sending come from the store. A
 * complete code is submitted as soon as it is entered, or from the keyboard or the footer. Once
 * the code is accepted, the entry gives way to a success banner, and the same footer button calls
 * verifyLicense again to record the result.
 */
import { KeyboardScrollView } from '@platform/input/KeyboardScrollView'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import { Banner } from '@vimble/packages/kelvaro/Banner'
import { Button } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getCountryCode } from '../../../base/constants/countries'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useCountdown } from '../../../kit/hooks/useCountdown'
import { CodeEntry } from '../../../kit/input/CodeEntry'
import { ErrorText } from '../../../kit/message/ErrorText'
import { useStore } from '../../../stores/StoreProvider'
import { OTP_LENGTH, RESEND_TIMER_SECONDS } from './constants'
import { renderWithBold } from './renderWithBold'
import { sendCode } from './sendCode'
import { VAFooter } from './VAFooter'
import { verifyLicense } from './verifyLicense'
import { VERIFIED_AGENTS_VIEWS_IDS } from './viewIds'

const ids = VERIFIED_AGENTS_VIEWS_IDS.OTP_VERIFICATION

/** Second step: the agent enters the code sent to the licence's mobile number. */
export const OTPVerification = observer(() => {
  const { agentVerification: verification } = useStore()
  const { formatMessage } = useLocalize()
  const { spacing } = useVimble()
  // Lives only as long as this page, so going back to the licence step and returning starts with
  // an empty entry.
  const [code, setCode] = useState('')
  const { error, isLoading, isOtpSent, isOtpVerified, maskMobileNumber, otpSentAt } = verification
  // The constant is in seconds and the countdown takes milliseconds: 60 would be passed as 60000.
  // The start time comes from the store, so leaving this page and returning doesn't restart the
  // wait.
  const seconds = useCountdown(otpSentAt, RESEND_TIMER_SECONDS * 1000)
  // Non-breaking spaces keep the number on one line.
  const number = `${getCountryCode()} ${maskMobileNumber}`.replaceAll(' ', '\u00a0')

  // `entered` defaults to the code of the last render, which suits the button and the keyboard.
  // After the code was accepted its length no longer matters, because the entry may be empty when
  // this page was opened again with only the recording left to do.
  const verify = (entered = code) => {
    if (isOtpVerified || entered.length === OTP_LENGTH) void verifyLicense(verification, entered, formatMessage)
  }
  // Clears the last error on each change, so a message about the old code doesn't stay beside a
  // new one.
  const enter = (entered: string) => {
    setCode(entered)
    verification.setError('')
    // The code is passed on directly because setCode takes effect only in the next render, where
    // `code` would still be one digit short here. Comparing with `code` avoids submitting twice
    // when the entry reports the same complete code again.
    if (entered.length === OTP_LENGTH && entered !== code) verify(entered)
  }
  // Empties the entry first, so digits of the earlier code aren't mixed with those of the new one.
  const resend = () => {
    setCode('')
    void sendCode(verification, formatMessage)
  }
  // `isLoading` without `isOtpSent` means a code is being verified: only then is the entry
  // disabled and the footer busy. Sending a new code shows its spinner on the resend button
  // instead. The callbacks wrap verify() so that an event argument can't take the place of
  // `entered`.
  return (
    <View testID={ids.CONTAINER} style={styles.page}>
      <KeyboardScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ padding: spacing('x4'), gap: spacing('x5') }}
      >
        {isOtpVerified ? (
          <>
            <Banner variant="success" title={formatMessage({ id: 'agent_verification_modal.otp.right' })} />
            <ErrorText testID={ids.ERROR_TEXT}>{error}</ErrorText>
          </>
        ) : (
          <>
            <Text testID={ids.SENT_MESSAGE_TEXT} typography="body/s">
              {renderWithBold(formatMessage({ id: 'agent_verification_modal.otp.sent' }, { number }))}
            </Text>
            <View style={{ gap: spacing('x2') }}>
              <Text testID={ids.INPUT_TITLE_TEXT} typography="label/s">
                {formatMessage({ id: 'agent_verification_modal.otp.label' })}
              </Text>
              <CodeEntry
                label={formatMessage({ id: 'agent_verification_modal.otp.label' })}
                code={code}
                onChangeCode={enter}
                onSubmit={() => verify()}
                error={error}
                disabled={isLoading && !isOtpSent}
                testIDs={{ input: ids.INPUT_FIELD, error: ids.ERROR_TEXT }}
              />
            </View>
            <View style={{ alignItems: 'flex-start', gap: spacing('x2') }}>
              <Text testID={ids.DIDNT_RECEIVE_TEXT} typography="body/s">
                {formatMessage({ id: 'agent_verification_modal.otp.not_received' })}
              </Text>
              <Button small type="secondary" disabled={seconds > 0} loading={isOtpSent} onPress={resend}>
                <Button.Text testID={ids.RESEND_BUTTON_TEXT}>
                  {seconds > 0
                    ? formatMessage({ id: 'agent_verification_modal.otp.resend_in' }, { seconds })
                    : formatMessage({ id: 'agent_verification_modal.otp.resend' })}
                </Button.Text>
              </Button>
            </View>
          </>
        )}
        <SnackbarSpacer />
      </KeyboardScrollView>
      <VAFooter
        footerText={isOtpVerified ? 'agent_verification_modal.otp.record' : 'agent_verification_modal.otp.verify'}
        disabled={!isOtpVerified && code.length < OTP_LENGTH}
        showLoading={isLoading && !isOtpSent}
        onSubmit={() => verify()}
      />
    </View>
  )
})

const styles = StyleSheet.create({ page: { flex: 1 } })
