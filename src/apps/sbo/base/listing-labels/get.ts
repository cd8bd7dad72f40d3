/** Shown on every screen in place of a missing value. */
export const NO_VALUE = '-'

const describe = (list: readonly { description?: string | null }[]) =>
  list.map(({ description }) => description).join(', ') || NO_VALUE

/**
 * Returns the value at a path such as "status.code". If the value is a list, returns the descriptions of its entries.
 * Missing values, 0, false and empty strings become a dash.
 */
// biome-ignore lint/suspicious/noExplicitAny: the type depends on the path
export function get(record: unknown, path: string): any {
  if (!record || !path) return NO_VALUE
  let value: unknown = record
  for (const name of path.split('.')) value = (value as Record<string, unknown> | null | undefined)?.[name]
  return Array.isArray(value) ? describe(value) : value || NO_VALUE
}
