import { lazyTexts } from '@core/translations/lazyTexts'
import { VerifiedAgentTranslation } from './VerifiedAgentTranslation'

const fetchEnglish = async () => (await import('./texts/en')).en

/** Only Malaysian agents see this card, and their programme is in English. */
const fetchTexts = lazyTexts(VerifiedAgentTranslation.namespace, { en: fetchEnglish, th: fetchEnglish })

/** Loads the card with its texts, for a flavour's lazy-loaded screen. */
export async function fetchVerifiedAgent() {
  const [{ VerifiedAgent }] = await Promise.all([import('./VerifiedAgent'), fetchTexts()])
  return VerifiedAgent
}
