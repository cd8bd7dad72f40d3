import { type Locale, selectByMarket } from './build'

export type Messages = Record<string, string>

/** Name of each language in that language, because agents may not read the other one. */
export const LANGUAGE_NAMES: Record<Locale, string> = { en: 'English', th: 'ไทย' }

interface Localization {
  default: Locale
  supported: Locale[]
  messages: Partial<Record<Locale, () => Promise<Messages>>>
}

const en = async () => (await import('../texts/en')).en
const th = async () => (await import('../texts/th')).th

const english: Localization = { default: 'en', supported: ['en'], messages: { en } }

export const LOCALIZATION_CONFIG = selectByMarket<Localization>({
  sg: english,
  my: english,
  th: { default: 'th', supported: ['en', 'th'], messages: { en, th } }
})
