/** A cookie's value and its attributes, with their names in lower case. */
export type Cookie = { value: string } & Partial<Record<string, string>>

/** Matches the comma between two cookies in one header. A comma inside a date is never followed by a cookie's name. */
const between = /, (?=[a-z_][\w-]+=)/i

function split(text: string): [name: string, value: string] {
  const at = text.indexOf('=')
  return at < 0 ? [text.trim(), ''] : [text.slice(0, at).trim(), text.slice(at + 1)]
}

/** Parses a "set-cookie" header into cookies by name. If several cookies have the same name, the last one wins. */
export function parseCookies(text: string): Partial<Record<string, Cookie>> {
  if (!text) return {}
  return Object.fromEntries(
    text.split(between).map(each => {
      const [first = '', ...rest] = each.split(';')
      const [name, value] = split(first)
      const attributes = rest.map(split).filter(([key, own]) => key && own)
      return [name, { ...Object.fromEntries(attributes.map(([key, own]) => [key.toLowerCase(), own])), value }]
    })
  )
}
