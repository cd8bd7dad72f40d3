import { createInstance, type i18n, type ResourceLanguage } from 'i18next'
import { initReactI18next } from 'react-i18next'
import { appLocale, setAppLocale } from './appLocale'

export const SupportedLanguages = ['en-MY', 'en-SG', 'en-TH', 'th-TH'] as const
type SupportedLanguage = (typeof SupportedLanguages)[number]

/** One feature's texts, or the shared ones, by language. */
export type Resource = Record<SupportedLanguage, ResourceLanguage>

const english = { ok: 'OK', all: 'All', undo: 'Undo', rent: 'Rent', buy: 'Buy' }

const common: Resource = {
  'en-SG': { ...english, currency_sign: 'S$' },
  'en-MY': { ...english, currency_sign: 'RM' },
  'en-TH': { ...english, currency_sign: '฿' },
  'th-TH': { ok: 'ตกลง', all: 'ทั้งหมด', undo: 'ยกเลิก', rent: 'เช่า', buy: 'ซื้อ', currency_sign: '฿' }
}

let current: i18n | undefined

/** Thai has only one plural form. Phones have no plural rules, so i18next would use the English ones. */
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

/** Sets a function that fetches texts before a language is shown. */
export function setLanguageLoader(preparation: Preparation): void {
  prepare = preparation
}

/** Called by the flavour: at the very first start, start-up doesn't know its language yet. */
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
