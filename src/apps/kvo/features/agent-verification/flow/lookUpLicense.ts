import { LicenseType } from '../../../base/constants/agentVerification'
import { COUNTRY } from '../../../base/constants/build'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import { RequestError } from '../../../base/network/RequestError'
import type { AgentVerification } from '../../../stores/verification/AgentVerification'
import { getFirstMobileNumber, getMaskedMobile, toDialledNumber } from './mobileNumbers'

interface LookUp {
  verification: AgentVerification
  agencyName?: string
  formatMessage: FormatMessage
  /** Reports the outcome to analytics: "active" or an error message. */
  report: (digits: string, outcome: string) => void
}

/** Looks up the entered licence in the public register, which also has the mobile number for the code. */
export async function lookUpLicense({ verification, agencyName, formatMessage, report }: LookUp): Promise<void> {
  const { licenseType, licenseNumber } = verification
  const showError = (text: string) => verification.setError(text)
  const invalid = formatMessage({ id: 'agent_verification_modal.license_step.error.license_invalid' })
  const generic = formatMessage({ id: 'agent_verification_modal.license_step.error.generic' })
  const license = `${licenseType}${licenseType === LicenseType.Ren ? ' ' : ''}${licenseNumber}`
  const request = verification.getAgentDetailsByLicenseNumber(license, agencyName)
  const { licenseVersion } = verification
  try {
    const details = await request
    // The agent has changed the form or started another look-up since.
    if (verification.licenseVersion !== licenseVersion) return
    if (!details) return showError(generic)
    if (licenseType !== LicenseType.Ren || !verification.isLicenseVerified || details.expired) return
    const number = toDialledNumber(getFirstMobileNumber(details.salesperson_phone), COUNTRY)
    if (!number) {
      showError(invalid)
      return report(licenseNumber, invalid)
    }
    verification.setMobileNumber(number)
    verification.setMaskMobileNumber(getMaskedMobile(number))
    report(licenseNumber, 'active')
  } catch (error) {
    if (verification.licenseVersion !== licenseVersion) return
    if (error instanceof RequestError && error.response?.status === 404) return showError(invalid)
    showError(generic)
    report(licenseNumber, generic)
  }
}
