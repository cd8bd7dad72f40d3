/** What every screen shows for a value that is missing. */
export const NO_VALUE = '-'

const describe = (list: readonly { description?: string | null }[]) =>
  list.map(({ description }) => description).join(', ') || NO_VALUE

/**
 * The value at a path such as "status.code"; of a list, what its entries are called. A dash for what is missing, and
 * for 0, false and an empty text.
 */
// biome-ignore lint/suspicious/noExplicitAny: the path decides what it is
export function get(record: unknown, path: string): any {
  if (!record || !path) return NO_VALUE
  let value: unknown = record
  for (const name of path.split('.')) value = (value as Record<string, unknown> | null | undefined)?.[name]
  return Array.isArray(value) ? describe(value) : value || NO_VALUE
}
