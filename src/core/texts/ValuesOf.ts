/** The names of the places in a text. */
type Places<Text> = Text extends `${string}{${infer Name}}${infer Rest}` ? Name | Places<Rest> : never

/** What follows on a text's id: a value for each of its places. Of several texts that it may be, one has to be served. */
export type ValuesOf<Text, Value = string | number> = Text extends `${string}{${string}}${string}`
  ? [values: Record<string, Value> & Record<Places<Text>, Value>]
  : [values?: Record<string, Value>]
