/** Function that changes the format of one field in a response. */
export type Form = (record: Record<string, unknown>, name: string) => void

const as =
  (change: (value: unknown) => unknown): Form =>
  (record, name) => {
    // Missing and empty values stay as they are.
    if (record[name] !== undefined && record[name] !== null) record[name] = change(record[name])
  }

export const leftOut: Form = (record, name) => {
  delete record[name]
}
export const empty: Form = (record, name) => {
  record[name] = null
}
/** Leaves the field as it is, for simulated back ends in which only other fields have a different format. */
export const unchanged: Form = () => undefined
export const asText = as(String)
export const asNumber = as(value => (Number.isNaN(Number(value)) ? value : Number(value)))
export const asList = as(value => [value].flat())
/** Replaces a list with its first item. */
export const firstItem = as(value => [value].flat()[0])
export const renamedTo =
  (other: string): Form =>
  (record, name) => {
    if (name in record) record[other] = record[name]
    delete record[name]
  }
/** Replaces a field's value with the result of calling a function on it. */
export const mapped = as
