import { type MfaData, MfaMode } from './types'

/** The channels that the service offers, in its order; the first one gets its code with the sign-in. */
export function codeChannels(mfaData?: Pick<MfaData, 'errors'>): MfaMode[] {
  const known: string[] = Object.values(MfaMode)
  return Object.keys(mfaData?.errors[0] ?? {}).filter(name => known.includes(name)) as MfaMode[]
}
