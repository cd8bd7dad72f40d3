import type { ResourceLanguage } from 'i18next'
import { appLocale, languageOf } from './appLocale'
import { getI18nInstance, registerNamespace, setLanguageLoader } from './i18n'

/** Thai has only one plural form, so texts for a single item ("leads_one") may be missing. */
type Translated<T> = {
  [K in keyof T as K extends `${string}_one` ? never : K]: T[K] extends string ? string : Translated<T[K]>
}

interface TextLoaders<T> {
  en: () => Promise<T>
  th: () => Promise<Translated<T>>
}

type FetchIn = (locale: string) => Promise<void>

/** Functions that load the texts of the screens opened so far. Each runs again when the agent changes the language. */
const opened = new Set<FetchIn>()

/** In ms. Lazy screens also wait this long before they retry. */
const retryDelay = 2000

setLanguageLoader(async locale => {
  while (appLocale() === locale) {
    const fetched = await Promise.allSettled([...opened].map(fetchIn => fetchIn(locale)))
    if (fetched.every(({ status }) => status === 'fulfilled')) return
    await new Promise(resolve => setTimeout(resolve, retryDelay))
  }
})

/**
 * Returns a function that fetches the texts of a lazily loaded screen, in the current language only. They are added to
 * the texts that the feature's module has registered.
 *
 *   const fetchTexts = lazyTexts('UnifiedLPI', {
 *     en: async () => (await import('./texts/en')).en,
 *     th: async () => (await import('./texts/th')).th
 *   })
 *
 *   export const UnifiedLPI = lazyComponent(async () => {
 *     const [{ UnifiedLPINavigator }] = await Promise.all([import('./UnifiedLPINavigator'), fetchTexts()])
 *     return UnifiedLPINavigator
 *   })
 */
export function lazyTexts<T extends ResourceLanguage>(namespace: string, tables: TextLoaders<T>): () => Promise<void> {
  const fetchIn: FetchIn = async locale => {
    await registerNamespace(namespace, { [locale]: await tables[languageOf(locale)]() })
  }
  return async () => {
    opened.add(fetchIn)
    // While the agent is changing the language, both languages are in use.
    const locales = new Set([appLocale(), getI18nInstance()?.language ?? appLocale()])
    await Promise.all([...locales].map(fetchIn))
  }
}
