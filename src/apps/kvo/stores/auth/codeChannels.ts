import { type MfaData, MfaMode } from './types'

/** How long a code is valid, in ms. */
const CODE_LIFE = 10 * 60_000

/** Returns the channels that can send a code. The first one is used automatically when the agent signs in. */
export const codeChannels = (mfaData?: Pick<MfaData, 'errors'>): MfaMode[] =>
  Object.values(MfaMode).filter(name => mfaData?.errors[0][name])

/** Returns the channel of the latest code, or undefined if that code has expired. */
export function channelInUse({ sent = {} }: Partial<MfaData> = {}): MfaMode | undefined {
  const channels = Object.keys(sent) as MfaMode[]
  const latestChannel = channels.sort((one, other) => sent[other]! - sent[one]!)[0]
  const age = Date.now() - (latestChannel ? sent[latestChannel]! : 0)
  return age >= 0 && age < CODE_LIFE ? latestChannel : undefined
}
