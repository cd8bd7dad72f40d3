import { LOCALE, type Locale } from '../constants/build'
import { LOCALIZATION_CONFIG, type Messages } from '../constants/localization'
import type { FormatMessage } from '../contexts/useLocalize'

const tables: Partial<Record<Locale, Messages>> = {}

/** The texts of a language, if they have been fetched. */
export const messagesOf = (locale: Locale): Messages | undefined => tables[locale]

export async function fetchMessages(locale: Locale): Promise<Messages> {
  const { messages, default: usual } = LOCALIZATION_CONFIG
  const fetchTable = messages[locale] ?? messages[usual]
  const table = tables[locale] ?? (await fetchTable?.()) ?? {}
  tables[locale] = table
  return table
}

// Most agents never change it: it is there by the time that their settings are read.
void fetchMessages(LOCALE).catch(() => undefined)

/** Puts each value in the first place that bears its name. */
export const formatMessageOf =
  (table: Messages): FormatMessage =>
  ({ id, defaultMessage }, values = {}) =>
    Object.entries(values).reduce(
      (text, [name, value]) => text.replace(`{${name}}`, () => String(value ?? '')),
      table[id] || defaultMessage || id
    )
