/**
 * Parses a response. Services send `null` for an empty field, which is removed here, so that default values apply.
 * Lists keep their nulls.
 */
export function parseResponse(text: string, { keepsNull = false } = {}): unknown {
  const parsed: unknown = JSON.parse(text)
  if (parsed === null) return undefined
  if (typeof parsed === 'object' && !keepsNull) dropNulls(parsed as Record<string, unknown>)
  return parsed
}

function dropNulls(value: Record<string, unknown>) {
  const isList = Array.isArray(value)
  for (const key of Object.keys(value)) {
    const member = value[key]
    if (member === null) {
      if (!isList) delete value[key]
    } else if (typeof member === 'object') dropNulls(member as Record<string, unknown>)
  }
}

/** A response as the service sends it, with nulls. */
export type WithNulls<T> = T extends readonly (infer Each)[]
  ? WithNulls<Each>[]
  : T extends object
    ? { [Field in keyof T]: WithNulls<T[Field]> | (undefined extends T[Field] ? null : never) }
    : T
