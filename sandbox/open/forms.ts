/** Gives a member of an answer another form. */
export type Form = (record: Record<string, unknown>, name: string) => void

const as =
  (change: (value: unknown) => unknown): Form =>
  (record, name) => {
    // What is empty or missing has no form.
    if (record[name] !== undefined && record[name] !== null) record[name] = change(record[name])
  }

export const leftOut: Form = (record, name) => {
  delete record[name]
}
export const empty: Form = (record, name) => {
  record[name] = null
}
/** For what has another form only the second time. */
export const same: Form = () => undefined
export const asText = as(String)
export const asNumber = as(value => (Number.isNaN(Number(value)) ? value : Number(value)))
export const asList = as(value => [value].flat())
/** The first item of a list, in place of the list. */
export const alone = as(value => [value].flat()[0])
/** The same under another name. */
export const named =
  (other: string): Form =>
  (record, name) => {
    if (name in record) record[other] = record[name]
    delete record[name]
  }
/** Anything else, made of the value. */
export const changed = as
