/** Splits a string into parts that match the search text and parts that don't. Ignores case. */
export function matchesIn(text: string, query: string): { text: string; isMatch: boolean }[] {
  const search = query.trim().toLowerCase()
  const lower = text.toLowerCase()
  // Lowercasing can make a string longer. The indices of the matches would then be wrong, so highlight nothing.
  if (!search || lower.length !== text.length) return [{ text, isMatch: false }]
  const parts: { text: string; isMatch: boolean }[] = []
  let end = 0
  for (let start = lower.indexOf(search); start >= 0; start = lower.indexOf(search, end)) {
    parts.push({ text: text.slice(end, start), isMatch: false })
    end = start + search.length
    parts.push({ text: text.slice(start, end), isMatch: true })
  }
  parts.push({ text: text.slice(end), isMatch: false })
  return parts.filter(part => part.text)
}
