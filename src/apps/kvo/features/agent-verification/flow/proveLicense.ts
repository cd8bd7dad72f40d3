import { VerificationStep } from '../../../base/constants/agentVerification'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import type { AgentVerification } from '../../../stores/verification/AgentVerification'

const refusals = {
  INVALID_OTP: 'agent_verification_modal.otp.wrong',
  OTP_EXPIRED: 'agent_verification_modal.otp.expired'
} as const

/** Checks the code, unless that has been done, and has the licence recorded. */
export async function proveLicense(
  verification: AgentVerification,
  code: string,
  formatMessage: FormatMessage
): Promise<void> {
  if (verification.isLoading) return
  const { turn, licenseNumber } = verification
  verification.setError('')
  if (!verification.isOtpVerified) {
    try {
      await verification.verifyOtp(code)
    } catch (error) {
      if (verification.turn !== turn) return
      const reason = refusals[(error as Error).message as keyof typeof refusals]
      return verification.setError(formatMessage({ id: reason ?? 'agent_verification_modal.otp.no_answer' }))
    }
    if (verification.turn !== turn) return
  }
  try {
    await verification.updateAgentLicense(licenseNumber)
  } catch {
    if (verification.turn !== turn) return
    return verification.setError(formatMessage({ id: 'agent_verification_modal.otp.not_recorded' }))
  }
  if (verification.turn !== turn) return
  if (verification.isFormOpen) return verification.setVerificationStep(VerificationStep.Success)
  // The agent has left meanwhile, and sees the news elsewhere.
  verification.resetVerificationStates()
  void verification.fetchAgentKyc()
}
