import { useTranslation } from 'react-i18next'
import { AgentsTranslation } from '../AgentsTranslation'
import type { en } from './en'

type Counted<K> = K extends `${infer Text}_one` | `${infer Text}_other` ? Text : K
export type TextKey = keyof typeof en | Counted<keyof typeof en>
export type Translate = (key: TextKey, values?: Record<string, unknown>) => string

/** Returns a function that translates the profile's texts. */
export function useAgentsTranslation(): Translate {
  const { t } = useTranslation(AgentsTranslation.namespace)
  return t
}
