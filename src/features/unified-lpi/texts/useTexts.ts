import { useTranslation } from 'react-i18next'
import { UnifiedLPITranslation } from '../UnifiedLPITranslation'
import type { en } from './en'

type Counted<K> = K extends `${infer Text}_one` | `${infer Text}_other` ? Text : K
export type TextKey = keyof typeof en | Counted<keyof typeof en>
export type Texts = (key: TextKey, values?: Record<string, unknown>) => string

/** Returns a function for the insights' texts. */
export function useTexts(): Texts {
  const { t } = useTranslation(UnifiedLPITranslation.namespace)
  return t
}
