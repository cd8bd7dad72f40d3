import { registerNamespace, SupportedLanguages } from '@core/translations/i18n'
import { QuarloTranslation } from './QuarloTranslation'

/** Loads the texts. Quarlo is only available in English, whatever the agent's language. */
async function fetchTexts() {
  const { en } = await import('./texts/en')
  const resource = Object.fromEntries(SupportedLanguages.map(language => [language, en]))
  await registerNamespace(QuarloTranslation.namespace, resource)
}

/** Loads Quarlo with its texts, for the lazy-loaded screens of Kelvaro and Sembrio. */
export async function fetchQuarlo() {
  const [{ QuarloNavigator }] = await Promise.all([import('./QuarloNavigator'), fetchTexts()])
  return QuarloNavigator
}
