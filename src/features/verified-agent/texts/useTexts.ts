import { useTranslation } from 'react-i18next'
import { VerifiedAgentTranslation } from '../VerifiedAgentTranslation'
import type { en } from './en'

/** Gives the card's texts by their keys. */
export function useTexts(): (key: keyof typeof en, values?: Record<string, unknown>) => string {
  const { t } = useTranslation(VerifiedAgentTranslation.namespace)
  return t
}
