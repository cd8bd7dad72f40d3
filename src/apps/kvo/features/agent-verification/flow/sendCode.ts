import { VerificationStep } from '../../../base/constants/agentVerification'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import { isOutcomeUnknown } from '../../../base/network/RequestError'
import type { AgentVerification } from '../../../stores/verification/AgentVerification'

/** Sends a code to the licence's mobile number, and opens the step to enter it. */
export async function sendCode(verification: AgentVerification, formatMessage: FormatMessage): Promise<void> {
  if (verification.isOtpSent) return
  const { licenseVersion, verificationStep } = verification
  verification.setError('')
  const isSent = await verification.sendOtp()
  // If the agent has gone back meanwhile, stay there: the licence step shows that a code was sent.
  if (verification.licenseVersion !== licenseVersion || verification.verificationStep !== verificationStep) return
  if (isSent) verification.setVerificationStep(VerificationStep.OtpVerification)
  else {
    const reason = isOutcomeUnknown(verification.fetchInfo.error) ? 'no_answer' : 'not_sent'
    verification.setError(formatMessage({ id: `agent_verification_modal.license_step.error.${reason}` }))
  }
}
