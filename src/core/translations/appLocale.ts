import { BuildProfile } from '@platform/build/BuildProfile'

export type Language = 'en' | 'th'

/** Returns the language of a locale. "th-TH" and "th" are both Thai. */
export const languageOf = (locale: string): Language => (/^th/i.test(locale) ? 'th' : 'en')

let current = BuildProfile.select({ singapore: 'en-SG', thailand: 'th-TH', default: 'en-MY' })
let notify: ((language: Language) => void) | undefined

/**
 * The app's current language and market. Known before the translations have loaded, so that startup errors can be shown
 * in the right language.
 */
export const appLocale = (): string => current

/** Sets the app's language and market, such as "th-TH". */
export function setAppLocale(locale: string): void {
  current = locale
  notify?.(languageOf(locale))
}

/** Calls the listener with the current language and after every change. Used by the date library, which loads late. */
export function onLanguageChange(listener: (language: Language) => void): void {
  notify = listener
  listener(languageOf(current))
}
