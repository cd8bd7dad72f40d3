import { BuildProfile } from '@platform/build/BuildProfile'

/** Invisible characters that phones add to numbers copied from contacts. */
const invisible = '\\u200B-\\u200F\\u202A-\\u202E\\u2060-\\u2069\\uFEFF'
const separators = new RegExp(`[\\s().${invisible}-]`, 'g')

/** Formats a phone number as people in the market write it, without the calling code. */
export function phoneNumber(text: string, profile: BuildProfile = BuildProfile.current): string {
  const number = text.replace(separators, '')
  return profile === BuildProfile.Thailand ? number.replace(/^\+?66(?=\d{9}$)/, '0') : number.replace(/^\+65/, '')
}

/** Puts each email address on its own line. */
export const emailAddresses = (text: string): string =>
  text
    .replace(new RegExp(`[${invisible}]`, 'g'), '')
    .split('\n')
    .map(line => line.trim())
    .filter(Boolean)
    .join('\n')
