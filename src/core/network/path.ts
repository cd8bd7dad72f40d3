/**
 * Builds a path in which each value is encoded as one segment:
 * path`v1/agents/${agentId}/listings`
 */
export function path(texts: TemplateStringsArray, ...values: (string | number)[]): string {
  return texts.reduce((result, text, index) => result + segment(values[index - 1]!) + text)
}

function segment(value: string | number): string {
  const text = String(value)
  // URL parsers resolve "." and ".." even if they are encoded, so the request would go to another path.
  if (text === '.' || text === '..') throw new Error(`"${text}" cannot be a segment of a path`)
  return encodeURIComponent(text)
}
