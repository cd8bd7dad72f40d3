import { BuildProfile } from '@platform/build/BuildProfile'

/** Restores the leading zeros that a postal code loses as a number, and trims spaces. */
export function fullPostalCode(code: string | number | null | undefined): string {
  const digits = String(code ?? '').trim()
  const length = BuildProfile.current === BuildProfile.Singapore ? 6 : 5
  return digits ? digits.padStart(length, '0') : ''
}
