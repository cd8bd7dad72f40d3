import { createInstance, type i18n, type ResourceLanguage } from 'i18next'
import { initReactI18next } from 'react-i18next'
import { appLocale, setAppLocale } from './appLocale'

export const SupportedLanguages = ['en-MY', 'en-SG', 'en-TH', 'th-TH'] as const
type SupportedLanguage = (typeof SupportedLanguages)[number]

/** The texts of one feature, or the texts that all features share, by language. */
export type Resource = Record<SupportedLanguage, ResourceLanguage>

const english = { ok: 'OK', all: 'All', undo: 'Undo', rent: 'Rent', buy: 'Buy' }

const common: Resource = {
  'en-SG': { ...english, currency_sign: 'S$' },
  'en-MY': { ...english, currency_sign: 'RM' },
  'en-TH': { ...english, currency_sign: '฿' },
  'th-TH': { ok: 'ตกลง', all: 'ทั้งหมด', undo: 'ยกเลิก', rent: 'เช่า', buy: 'ซื้อ', currency_sign: '฿' }
}

let current: i18n | undefined

/** Thai has only one plural form. Phones lack `Intl.PluralRules`, so i18next would use the English rules. */
const thaiPlurals = { select: () => 'other', resolvedOptions: () => ({ pluralCategories: ['other'] }) }

function addThaiPluralRules({ services: { pluralResolver } }: i18n) {
  const getRule = pluralResolver.getRule.bind(pluralResolver)
  pluralResolver.getRule = (language: string, options?: object) =>
    language.startsWith('th') ? thaiPlurals : getRule(language, options)
}

export const getI18nInstance = () => current

export async function initializeI18n(language: string): Promise<void> {
  const instance = createInstance().use(initReactI18next)
  await instance.init({
    resources: Object.fromEntries(SupportedLanguages.map(each => [each, { common: common[each] }])),
    lng: language,
    fallbackLng: 'en-SG',
    supportedLngs: SupportedLanguages,
    defaultNS: 'common',
    showSupportNotice: false,
    interpolation: { escapeValue: false }
  })
  addThaiPluralRules(instance)
  current = instance
}

type Preparation = (language: string) => Promise<void>
let prepare: Preparation | undefined

/** Sets the function that loads a language's texts before the app switches to that language. */
export function setLanguageLoader(preparation: Preparation): void {
  prepare = preparation
}

/** Changes the app's language. Kelvaro also calls this at the first launch, when no language has been stored yet. */
export async function changeLanguage(language: string): Promise<void> {
  setAppLocale(language)
  if (prepare) await prepare(language)
  // The agent may have chosen another language in the meantime.
  if (appLocale() === language) await current?.changeLanguage(language)
}

/** The text of a key, or an empty string before the translations have loaded. */
export const t = (key: string, options?: Record<string, unknown>): string => current?.t(key, options) || ''

/** Adds a feature's texts. Registering a namespace again adds new keys, but doesn't change existing ones. */
export async function registerNamespace(namespace: string, resource: Partial<Resource>): Promise<void> {
  if (!current) return
  for (const [language, texts] of Object.entries(resource)) {
    current.addResourceBundle(language, namespace, texts, true, false)
  }
  await current.loadNamespaces(namespace)
}
