/** Services write ids as numbers or as texts. One that no number stands for exactly stays a text. */
export function numericId<Id extends number | string | undefined>(id: Id) {
  const number = Number(id)
  return (String(number) === id ? number : id) as Exclude<Id, string>
}
