import { useTranslation } from 'react-i18next'
import { ListingCreationTranslation } from '../ListingCreationTranslation'
import type { en } from './en'

type WithoutPluralSuffix<K> = K extends `${infer Text}_one` | `${infer Text}_other` ? Text : K
export type TextKey = keyof typeof en | WithoutPluralSuffix<keyof typeof en>

/** Returns a function that translates the editor's texts. */
export function useTexts(): (key: TextKey, values?: Record<string, unknown>) => string {
  const { t } = useTranslation(ListingCreationTranslation.namespace)
  return t
}
