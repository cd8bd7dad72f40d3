import { createContext } from 'react'
import { type Locale, SupportedLocales } from '../constants/build'
import type { TextId } from '../texts/Texts'
import { useProvided } from './useProvided'

export interface MessageDescriptor {
  id: TextId
  /** Shown when the language has no text for the id. */
  defaultMessage?: string
}

export type MessageValues = Record<string, string | number | undefined>
export type FormatMessage = (descriptor: MessageDescriptor, values?: MessageValues) => string

export interface Localize {
  formatMessage: FormatMessage
  locale: Locale
}

export const localeContext = createContext<Localize>({ formatMessage: () => '', locale: SupportedLocales.En })

export const useLocalize = () => useProvided(localeContext, 'useLocalize must be used within a localeContext.Provider.')
