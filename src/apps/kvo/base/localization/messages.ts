import { LOCALE, type Locale } from '../constants/build'
import { LOCALIZATION_CONFIG, type Messages } from '../constants/localization'
import type { FormatMessage } from '../contexts/useLocalize'
import type { TextId, TextTables } from '../texts/Texts'

/** The texts by language. They grow as the parts of the app arrive. */
const tables: Partial<Record<Locale, Messages>> = {}
/** The languages whose shared texts have been fetched. */
const fetched = new Set<Locale>()

/** The texts of a language, if they have been fetched. */
export const messagesOf = (locale: Locale): Messages | undefined => (fetched.has(locale) ? tables[locale] : undefined)

function add(locale: Locale, texts: Messages): Messages {
  tables[locale] = Object.assign(tables[locale] ?? {}, texts)
  return tables[locale]
}

/** Adds what came with the scripts of a feature. */
export function addTexts({ en, th }: TextTables): void {
  add('en', en as Messages)
  if (th) add('th', th as Messages)
}

export async function fetchMessages(locale: Locale): Promise<Messages> {
  const { messages, default: usual } = LOCALIZATION_CONFIG
  const fetchTable = messages[locale] ?? messages[usual]
  const known = messagesOf(locale)
  if (known) return known
  const table = (await fetchTable?.()) ?? {}
  fetched.add(locale)
  return add(locale, table)
}

// Most agents never change it: it is there by the time that their settings are read.
void fetchMessages(LOCALE).catch(() => undefined)

/** For ids that a service sends, or that are put together while the app runs. */
export const knownText = (id: string, otherwise: TextId): TextId =>
  Object.values(tables).some(table => Object.hasOwn(table, id)) ? (id as TextId) : otherwise

/** Puts each value in the first place that bears its name. */
export const formatMessageOf =
  (table: Messages): FormatMessage =>
  ({ id, defaultMessage }, values = {}) =>
    Object.entries(values).reduce(
      (text, [name, value]) => text.replace(`{${name}}`, () => String(value ?? '')),
      table[id] || defaultMessage || id
    )
