import { type FormFields, multipart } from '@core/network/multipart'

export type Fields = Record<string, unknown>

/** Encodes fields for a URL's query or a form. Leaves out missing values, and repeats the name for items of a list. */
export function toQuery(fields: Fields = {}, encode: (text: string) => string = encodeURIComponent): string {
  return Object.entries(fields)
    .flatMap(([name, value]) => [value].flat().map(each => [name, each] as const))
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encode(name)}=${encode(String(value))}`)
    .join('&')
}

/**
 * Encodes the values, but not the names, because the services expect an unencoded "[]" in names. Send the result with
 * `encode: false`, or the values are encoded twice.
 */
export const encodeValues = (fields: object): Fields => {
  return Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [
      name,
      [value].flat().flatMap(each => (each === undefined || each === null ? [] : encodeURIComponent(String(each))))
    ])
  )
}

/** Joins base URL, version and path with single slashes. Leaves out empty parts. */
export function joinAddress(base: string, version: string, path: string): string {
  const pieces = [version, path].map(piece => piece.replace(/^\/+/, '')).filter(Boolean)
  return [base.replace(/\/+$/, ''), ...pieces].join('/')
}

export const addQuery = (address: string, query: string) =>
  query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address

/** Encodes the body as its content type requires. */
export async function encodeBody(data: unknown, headers: Headers): Promise<string | FormData | undefined> {
  if (data === undefined || data === null) return undefined
  const type = headers.get('Content-Type') ?? ''
  if (data instanceof FormData || type.startsWith('multipart/form-data')) {
    // The platform sets the content type itself, because it knows the boundary between the parts.
    headers.delete('Content-Type')
    return data instanceof FormData ? data : multipart(withoutNulls(data as FormFields<Fields>))
  }
  if (type.startsWith('application/x-www-form-urlencoded')) return toQuery(data as Fields)
  if (!type) headers.set('Content-Type', 'application/json')
  return JSON.stringify(data)
}

const withoutNulls = <T extends Fields>(fields: T) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== null)) as T
