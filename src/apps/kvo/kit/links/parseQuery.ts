export type Query = Record<string, string | string[]>

/** Decodes a part of a URL. Returns the text unchanged if it can't be decoded. */
export function decode(text: string): string {
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

/** Returns everything after the first "?" of a link. */
export const queryOf = (link: string): string => link.split('?').slice(1).join('?')

/** Parses a query. Parameters that repeat, or whose names end in "[]", become lists. */
export function parseQuery(text: string): Query {
  const query = new Map<string, string | string[]>()
  for (const item of text.replace(/^\?/, '').split('&')) {
    const [name = '', ...value] = item.split('=')
    const key = decode(name)
    const bare = key.replace(/\[\]$/, '')
    if (!bare) continue
    const values = [query.get(bare) ?? [], decode(value.join('='))].flat()
    query.set(bare, key !== bare || values.length > 1 ? values : (values[0] ?? ''))
  }
  return Object.fromEntries(query)
}

export const first = (value: string | string[] | undefined): string | undefined =>
  Array.isArray(value) ? value[0] : value
