/** The number that a part of a version begins with; nothing counts as 0, and a word as no number. */
const parseChunk = (chunk: string): number => (chunk === '' ? 0 : Number.parseInt(chunk, 10))

/** Whether the installed version is older than the remote one. Only as many parts count as the installed one has. */
export function isNeedToUpdate(remote: string, installed: string): boolean {
  const wanted = remote.split('.')
  for (const [index, chunk] of installed.split('.').entries()) {
    const [own, other] = [parseChunk(chunk), parseChunk(wanted[index] ?? '0')]
    if (own !== other) return own < other
  }
  return false
}
