import { useTranslation } from 'react-i18next'
import { VerifiedAgentTranslation } from '../VerifiedAgentTranslation'
import type { en } from './en'

/** Returns a function that translates the card's texts. */
export function useTexts(): (key: keyof typeof en, values?: Record<string, unknown>) => string {
  const { t } = useTranslation(VerifiedAgentTranslation.namespace)
  return t
}
