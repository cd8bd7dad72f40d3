import { BuildProfile } from '@platform/BuildProfile'

export type Language = 'en' | 'th'

/** "th-TH" and "th" are both Thai. */
export const languageOf = (locale: string): Language => (/^th/i.test(locale) ? 'th' : 'en')

let current = BuildProfile.select({ singapore: 'en-SG', thailand: 'th-TH', default: 'en-MY' })
let notify: ((language: Language) => void) | undefined

/**
 * The app's current language and market. Known before the translations have loaded, so that a failed start can be shown
 * in that language.
 */
export const appLocale = (): string => current

/** Called by start-up, and by the flavour once it knows the agent's language. */
export function setAppLocale(locale: string): void {
  current = locale
  notify?.(languageOf(locale))
}

/** Keeps the date library, which loads late, in the app's language. */
export function onLanguageChange(listener: (language: Language) => void): void {
  notify = listener
  listener(languageOf(current))
}
