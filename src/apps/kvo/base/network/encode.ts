import { type FormFields, multipart } from '@core/network/multipart'

export type Fields = Record<string, unknown>

/** Names and values as in an address or a form. What is missing is left out; a list repeats its name. */
export function toQuery(fields: Fields = {}, encode: (text: string) => string = encodeURIComponent): string {
  return Object.entries(fields)
    .flatMap(([name, value]) => [value].flat().map(each => [name, each] as const))
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encode(name)}=${encode(String(value))}`)
    .join('&')
}

/**
 * The same fields with encoded values, for requests whose names keep their "[]": those go out with the option
 * `encode: false`, which sends everything as it is.
 */
export const encodeValues = (fields: object): Fields => {
  return Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [
      name,
      [value].flat().flatMap(each => (each === undefined || each === null ? [] : encodeURIComponent(String(each))))
    ])
  )
}

/** Base address, version and path with one slash between them; missing pieces are left out. */
export function joinAddress(base: string, version: string, path: string): string {
  const pieces = [version, path].map(piece => piece.replace(/^\/+/, '')).filter(Boolean)
  return [base.replace(/\/+$/, ''), ...pieces].join('/')
}

export const addQuery = (address: string, query: string) =>
  query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address

/** The body in the form that the content type names. */
export async function encodeBody(data: unknown, headers: Headers): Promise<string | FormData | undefined> {
  if (data === undefined || data === null) return undefined
  const type = headers.get('Content-Type') ?? ''
  if (data instanceof FormData || type.startsWith('multipart/form-data')) {
    // The platform names the type itself, together with the text that separates the parts.
    headers.delete('Content-Type')
    return data instanceof FormData ? data : multipart(present(data as FormFields<Fields>))
  }
  if (type.startsWith('application/x-www-form-urlencoded')) return toQuery(data as Fields)
  if (!type) headers.set('Content-Type', 'application/json')
  return JSON.stringify(data)
}

const present = <T extends Fields>(fields: T) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== null)) as T
