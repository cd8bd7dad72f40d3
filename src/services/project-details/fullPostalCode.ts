import { BuildProfile } from '@platform/BuildProfile'

/** A postal code that comes as a number has lost the noughts that it begins with. Some texts have blanks around them. */
export function fullPostalCode(code: string | number | null | undefined): string {
  const digits = String(code ?? '').trim()
  const length = BuildProfile.current === BuildProfile.Singapore ? 6 : 5
  return digits ? digits.padStart(length, '0') : ''
}
