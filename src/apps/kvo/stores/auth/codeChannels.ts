import { type MfaData, MfaMode } from './types'

/** In milliseconds. */
const CODE_LIFE = 10 * 60_000

/** The channels that the service offers; the first one gets its code with the sign-in. */
export const codeChannels = (mfaData?: Pick<MfaData, 'errors'>): MfaMode[] =>
  Object.values(MfaMode).filter(name => mfaData?.errors[0][name])

/** The channel of the newest code, as long as that code may still be good. */
export function channelInUse({ sent = {} }: Partial<MfaData> = {}): MfaMode | undefined {
  const channels = Object.keys(sent) as MfaMode[]
  const newest = channels.sort((one, other) => sent[other]! - sent[one]!)[0]
  const age = Date.now() - (newest ? sent[newest]! : 0)
  return age >= 0 && age < CODE_LIFE ? newest : undefined
}
