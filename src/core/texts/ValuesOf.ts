/** The names of the placeholders in a text. */
type PlaceholderNames<Text> = Text extends `${string}{${infer Name}}${infer Rest}`
  ? Name | PlaceholderNames<Rest>
  : never

/**
 * The arguments that follow a text's ID: a value for each placeholder. For a union of texts, the placeholders of one of
 * them are enough.
 */
export type ValuesOf<Text, Value = string | number> = Text extends `${string}{${string}}${string}`
  ? [values: Record<string, Value> & Record<PlaceholderNames<Text>, Value>]
  : [values?: Record<string, Value>]
