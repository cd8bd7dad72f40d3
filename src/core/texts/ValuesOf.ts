/** Names of the placeholders in a text, such as "name" in "Hi {name}". */
type PlaceholderNames<Text> = Text extends `${string}{${infer Name}}${infer Rest}`
  ? Name | PlaceholderNames<Rest>
  : never

/**
 * The arguments after the text ID when a text is formatted: a value for each placeholder. For a union of texts, the
 * values for any one of them are accepted.
 */
export type ValuesOf<Text, Value = string | number> = Text extends `${string}{${string}}${string}`
  ? [values: Record<string, Value> & Record<PlaceholderNames<Text>, Value>]
  : [values?: Record<string, Value>]
