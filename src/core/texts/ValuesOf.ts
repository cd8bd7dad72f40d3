/** The places of a text that want a value. */
type Places<T> = T extends `${string}{${infer Name}}${infer Rest}` ? Name | Places<Rest> : never

type IsOne<I, All = I> = I extends unknown ? ([All] extends [I] ? true : false) : never

/**
 * What follows on a text's id: a value for each of its places. Nobody knows which places a text has that is chosen while
 * the app runs.
 */
export type ValuesOf<Texts, I extends keyof Texts, Value = string | number> =
  IsOne<I> extends true
    ? [Places<Texts[I]>] extends [never]
      ? [values?: Record<string, Value>]
      : [values: Record<string, Value> & Record<Places<Texts[I]>, Value>]
    : [values?: Record<string, Value>]
