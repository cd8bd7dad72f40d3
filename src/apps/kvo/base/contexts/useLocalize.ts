import type { ValuesOf } from '@core/texts/ValuesOf'
import { createContext } from 'react'
import { type Locale, SupportedLocales } from '../constants/build'
import type { TextId, Texts } from '../texts/Texts'
import { useRequiredContext } from './useRequiredContext'

export interface MessageDescriptor<I extends TextId = TextId> {
  id: I
  /** Shown if the language has no text with this ID. */
  defaultMessage?: string
}

export type MessageValues = Record<string, string | number | undefined>

export type FormatMessage = <I extends TextId>(
  descriptor: MessageDescriptor<I>,
  ...values: ValuesOf<Texts[I], MessageValues[string]>
) => string

/** Returns the message ID instead of the text, for code that runs without translations, such as tests. */
export const idAsText: FormatMessage = ({ id }, ..._) => id

export interface Localize {
  formatMessage: FormatMessage
  locale: Locale
}

export const localeContext = createContext<Localize>({ formatMessage: () => '', locale: SupportedLocales.En })

export const useLocalize = () =>
  useRequiredContext(localeContext, 'useLocalize must be used within a localeContext.Provider.')
