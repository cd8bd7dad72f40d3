/** A cookie's value beside its attributes, which stand under their names in small letters. */
export type Cookie = { value: string } & Partial<Record<string, string>>

/** Several headers arrive in one text. The comma inside a date is never followed by the name of a cookie. */
const between = /, (?=[a-z_][\w-]+=)/i

function split(text: string): [name: string, value: string] {
  const at = text.indexOf('=')
  return at < 0 ? [text.trim(), ''] : [text.slice(0, at).trim(), text.slice(at + 1)]
}

/** The cookies of a "set-cookie" text by their names. Of two with the same name, the later one counts. */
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
