import { LicenseType, LicenseTypeLengthMap } from '../../base/constants/agentVerification'

interface LicenseDetails {
  licenseType: LicenseType
  /** Licence number, digits only. */
  licenseNumber: string
}

/** Parses a licence number: `prefix`, followed by exactly `digits` digits. Returns null for any other text. */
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
