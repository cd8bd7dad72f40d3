import { type MfaData, MfaMode } from './types'

/** How long a code is valid, in ms. */
const CODE_LIFE = 10 * 60_000

/** Returns the channels that the service offers. The first one gets a code with the sign-in. */
export const codeChannels = (mfaData?: Pick<MfaData, 'errors'>): MfaMode[] =>
  Object.values(MfaMode).filter(name => mfaData?.errors[0][name])

/** Returns the channel of the latest code, unless that has expired. */
export function channelInUse({ sent = {} }: Partial<MfaData> = {}): MfaMode | undefined {
  const channels = Object.keys(sent) as MfaMode[]
  const latestChannel = channels.sort((one, other) => sent[other]! - sent[one]!)[0]
  const age = Date.now() - (latestChannel ? sent[latestChannel]! : 0)
  return age >= 0 && age < CODE_LIFE ? latestChannel : undefined
}
