import { useAtomValue } from 'jotai'
import { useTranslation } from 'react-i18next'
import { ListingOverviewTranslation } from '../ListingOverviewTranslation'
import { localeAtom } from '../state/hostAtoms'
import type { en } from './en'

export type TextKey = keyof typeof en
export type FormatMessage = (text: { id: TextKey }, values?: Record<string, unknown>) => string

/** Returns the agent's locale, and a function that translates the overview's texts. */
export function useLocalize(): { locale: string; formatMessage: FormatMessage } {
  const locale = useAtomValue(localeAtom)
  const { t } = useTranslation(ListingOverviewTranslation.namespace)
  return { locale, formatMessage: ({ id }, values) => t(id, values ?? {}) }
}
