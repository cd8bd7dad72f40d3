/**
 * Converts an ID to a number, since services send both types. Returns a string unchanged if a number can't represent it
 * exactly.
 */
export function numericId<Id extends number | string | undefined>(id: Id) {
  const number = Number(id)
  return (String(number) === id ? number : id) as Exclude<Id, string>
}
