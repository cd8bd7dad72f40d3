import { LOCALE, type Locale } from '../constants/build'
import { LOCALIZATION_CONFIG, type Messages } from '../constants/localization'
import type { FormatMessage } from '../contexts/useLocalize'
import type { TextId, TextTables } from '../texts/Texts'

/** Texts by language. Features add theirs when they load. */
const tables: Partial<Record<Locale, Messages>> = {}
/** Languages whose shared texts have loaded. */
const loadedLocales = new Set<Locale>()

/** Returns the texts of a language, or undefined if its shared texts haven't loaded. */
export const messagesOf = (locale: Locale): Messages | undefined =>
  loadedLocales.has(locale) ? tables[locale] : undefined

function add(locale: Locale, texts: Messages): Messages {
  tables[locale] = Object.assign(tables[locale] ?? {}, texts)
  return tables[locale]
}

export function addTexts({ en, th }: TextTables): void {
  add('en', en as Messages)
  if (th) add('th', th as Messages)
}

export async function fetchMessages(locale: Locale): Promise<Messages> {
  const { messages, default: defaultLocale } = LOCALIZATION_CONFIG
  const fetchTable = messages[locale] ?? messages[defaultLocale]
  const existing = messagesOf(locale)
  if (existing) return existing
  const table = (await fetchTable?.()) ?? {}
  loadedLocales.add(locale)
  return add(locale, table)
}

// Load the default language early. Most agents keep it, and reading their settings takes a moment.
void fetchMessages(LOCALE).catch(() => undefined)

/** Returns `id` if there is such a text, otherwise the fallback. Use it for IDs from a service, or built at runtime. */
export const textIdOr = (id: string, fallback: TextId): TextId =>
  Object.values(tables).some(table => Object.hasOwn(table, id)) ? (id as TextId) : fallback

/**
 * Creates a function that returns a text with its placeholders filled in. If a placeholder appears more than once, only
 * the first is replaced.
 */
export const formatMessageOf =
  (table: Messages): FormatMessage =>
  ({ id, defaultMessage }, values = {}) =>
    Object.entries(values).reduce(
      (text, [name, value]) => text.replace(`{${name}}`, () => String(value ?? '')),
      table[id] || defaultMessage || id
    )
