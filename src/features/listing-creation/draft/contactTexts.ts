import { BuildProfile } from '@platform/BuildProfile'

/** What phones put around a number that is copied from their contacts. */
const unseen = '\\u200B-\\u200F\\u202A-\\u202E\\u2060-\\u2069\\uFEFF'
const around = new RegExp(`[\\s().${unseen}-]`, 'g')

/** As numbers are written in the market, without its calling code. */
export function phoneNumber(text: string, profile: BuildProfile = BuildProfile.current): string {
  const number = text.replace(around, '')
  return profile === BuildProfile.Thailand ? number.replace(/^\+?66(?=\d{9}$)/, '0') : number.replace(/^\+65/, '')
}

/** One on each line. */
export const emailAddresses = (text: string): string =>
  text
    .replace(new RegExp(`[${unseen}]`, 'g'), '')
    .split('\n')
    .map(line => line.trim())
    .filter(Boolean)
    .join('\n')
