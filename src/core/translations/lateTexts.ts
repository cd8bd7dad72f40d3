import type { ResourceLanguage } from 'i18next'
import { appLocale, languageOf } from './appLocale'
import { getI18nInstance, prepareLanguagesWith, registerNamespace } from './i18n'

/** Thai has one form for every number, so texts for a single thing ("leads_one") may be absent. */
type Translated<T> = {
  [K in keyof T as K extends `${string}_one` ? never : K]: T[K] extends string ? string : Translated<T[K]>
}

interface Tables<T> {
  en: () => Promise<T>
  th: () => Promise<Translated<T>>
}

type FetchIn = (locale: string) => Promise<void>

/** What the screens opened so far need in every language that the agent chooses. */
const opened = new Set<FetchIn>()

/** As long as late screens wait before they try again, in milliseconds. */
const pause = 2000

prepareLanguagesWith(async locale => {
  while (appLocale() === locale) {
    const fetched = await Promise.allSettled([...opened].map(fetchIn => fetchIn(locale)))
    if (fetched.every(({ status }) => status === 'fulfilled')) return
    await new Promise(resolve => setTimeout(resolve, pause))
  }
})

/**
 * Texts that are fetched together with a feature's late screen, in the language in use only. They join those
 * that the feature's module has bound.
 *
 *   const fetchTexts = lateTexts('UnifiedLPI', {
 *     en: async () => (await import('./texts/en')).en,
 *     th: async () => (await import('./texts/th')).th
 *   })
 *
 *   export const UnifiedLPI = late(async () => {
 *     const [{ UnifiedLPINavigator }] = await Promise.all([import('./UnifiedLPINavigator'), fetchTexts()])
 *     return UnifiedLPINavigator
 *   })
 */
export function lateTexts<T extends ResourceLanguage>(namespace: string, tables: Tables<T>): () => Promise<void> {
  const fetchIn: FetchIn = async locale => {
    await registerNamespace(namespace, { [locale]: await tables[languageOf(locale)]() })
  }
  return async () => {
    opened.add(fetchIn)
    // While the language changes there are two in use.
    const locales = new Set([appLocale(), getI18nInstance()?.language ?? appLocale()])
    await Promise.all([...locales].map(fetchIn))
  }
}
