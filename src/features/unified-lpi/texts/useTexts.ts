/*
 * Provides translation for the insights, with keys checked against the English texts.
 */
import { useTranslation } from 'react-i18next'
import { UnifiedLPITranslation } from '../UnifiedLPITranslation'
import type { en } from './en'

/**
 * Adds the bare form of plural keys: from "days_one" and "days_other" comes "days".
 */
type WithoutPluralSuffix<K> = K extends `${infer Text}_one` | `${infer Text}_other` ? Text : K
export type TextKey = keyof typeof en | WithoutPluralSuffix<keyof typeof en>
export type Texts = (key: TextKey, values?: Record<string, unknown>) => string

/** Returns a function that translates the insights' texts. */
export function useTexts(): Texts {
  const { t } = useTranslation(UnifiedLPITranslation.namespace)
  return t
}
