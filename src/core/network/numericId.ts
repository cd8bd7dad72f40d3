/** Services send IDs as numbers or strings. A string stays one if a number can't represent it exactly. */
export function numericId<Id extends number | string | undefined>(id: Id) {
  const number = Number(id)
  return (String(number) === id ? number : id) as Exclude<Id, string>
}
