import { BuildProfile } from '@platform/BuildProfile'

export type Language = 'en' | 'th'

/** "th-TH" and "th" are both Thai. */
export const languageOf = (locale: string): Language => (/^th/i.test(locale) ? 'th' : 'en')

let current = BuildProfile.select({ singapore: 'en-SG', thailand: 'th-TH', default: 'en-MY' })
let tell: ((language: Language) => void) | undefined

/**
 * The language and market in which the app speaks at this moment. Known before the translations are,
 * so that a failed start can be told in it.
 */
export const appLocale = (): string => current

/** Start-up chooses, and the flavour that knows better. */
export function setAppLocale(locale: string): void {
  current = locale
  tell?.(languageOf(locale))
}

/** For the date library, which loads late and keeps a language of its own. */
export function followLanguage(follow: (language: Language) => void): void {
  tell = follow
  follow(languageOf(current))
}
