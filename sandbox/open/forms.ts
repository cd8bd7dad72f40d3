/** Gives a field of a response another form. */
export type Form = (record: Record<string, unknown>, name: string) => void

const as =
  (change: (value: unknown) => unknown): Form =>
  (record, name) => {
    // Missing and empty values have no other form.
    if (record[name] !== undefined && record[name] !== null) record[name] = change(record[name])
  }

export const leftOut: Form = (record, name) => {
  delete record[name]
}
export const empty: Form = (record, name) => {
  record[name] = null
}
/** For fields that differ only in the second variant. */
export const unchanged: Form = () => undefined
export const asText = as(String)
export const asNumber = as(value => (Number.isNaN(Number(value)) ? value : Number(value)))
export const asList = as(value => [value].flat())
/** Replaces a list by its first item. */
export const firstItem = as(value => [value].flat()[0])
/** Renames a field. */
export const renamedTo =
  (other: string): Form =>
  (record, name) => {
    if (name in record) record[other] = record[name]
    delete record[name]
  }
/** Replaces a value by what a function makes of it. */
export const mapped = as
