import { lazyTexts } from '@core/translations/lazyTexts'
import { VerifiedAgentTranslation } from './VerifiedAgentTranslation'

const fetchEnglish = async () => (await import('./texts/en')).en

/**
 * The card is only for agents in Malaysia, and their verification programme is in English, so there are no Thai texts.
 */
const fetchTexts = lazyTexts(VerifiedAgentTranslation.namespace, { en: fetchEnglish, th: fetchEnglish })

/** Loads the card with its texts, for lazy loading. */
export async function fetchVerifiedAgent() {
  const [{ VerifiedAgent }] = await Promise.all([import('./VerifiedAgent'), fetchTexts()])
  return VerifiedAgent
}
