import type { TextId } from '../texts/Texts'

/** Texts that exist for one and for several: "days_left" has "days_left_singular" and "days_left_plural". */
export type CountedTextId = {
  [Id in TextId]: Id extends `${infer Key}_singular` ? (`${Key}_plural` extends TextId ? Key : never) : never
}[TextId]

/** The id of the text that suits the count. The text itself gets the count as a value. */
export const localeSingularOrMultiple = <Key extends CountedTextId>(key: Key, count: number) =>
  `${key}_${count === 1 ? 'singular' : 'plural'}` as const
