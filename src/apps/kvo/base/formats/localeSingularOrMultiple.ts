import type { TextId } from '../texts/Texts'

/** Texts with a singular and a plural: "days_left" stands for "days_left_singular" and "days_left_plural". */
export type CountedTextId = {
  [Id in TextId]: Id extends `${infer Key}_singular` ? (`${Key}_plural` extends TextId ? Key : never) : never
}[TextId]

/** Returns the ID of the singular or plural text. To show the number, also pass the count to `formatMessage`. */
export const localeSingularOrMultiple = <Key extends CountedTextId>(key: Key, count: number) =>
  `${key}_${count === 1 ? 'singular' : 'plural'}` as const
