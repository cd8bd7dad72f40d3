type DateLanguage = 'en' | 'th'

export const languageOf = (locale: string): DateLanguage => (/^th/i.test(locale) ? 'th' : 'en')

/** The app's locale, here apart from the date library, so that start-up sets it without loading that. */
let current = 'en'
let tell: ((language: DateLanguage) => void) | undefined

/** Start-up chooses, and the flavour that knows better. */
export function setDateLanguage(locale: string): void {
  current = locale
  tell?.(languageOf(locale))
}

export const dateLocale = () => current

export function followDateLanguage(follow: (language: DateLanguage) => void): void {
  tell = follow
  follow(languageOf(current))
}
