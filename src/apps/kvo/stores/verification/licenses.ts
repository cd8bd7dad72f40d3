import { LicenseType, LicenseTypeLengthMap } from '../../base/constants/agentVerification'

interface LicenseDetails {
  licenseType: LicenseType
  /** Digits only. */
  licenseNumber: string
}

/** Splits a licence that consists of the prefix and this number of digits. Returns null for other texts. */
export function matchLicensePattern(
  text: string,
  prefix: string,
  digits: number,
  licenseType: LicenseType
): LicenseDetails | null {
  const licenseNumber = text.slice(prefix.length)
  const isMatch = text.startsWith(prefix) && licenseNumber.length === digits && /^\d+$/.test(licenseNumber)
  return isMatch ? { licenseType, licenseNumber } : null
}

export function getLicenseDetailsFromLicenseNumber(text: string | undefined): LicenseDetails | null {
  if (!text) return null
  for (const type of Object.values(LicenseType)) {
    const details = matchLicensePattern(text, type, LicenseTypeLengthMap[type], type)
    if (details) return details
  }
  return null
}
