/** Parses one part of a version, such as the "12" in "3.12.0". Returns 0 for an empty part, and NaN for a word. */
const parseChunk = (chunk: string): number => (chunk === '' ? 0 : Number.parseInt(chunk, 10))

/**
 * Returns whether the installed version is older than the remote one. Compares only as many numbers as the installed
 * version has.
 */
export function isNeedToUpdate(remote: string, installed: string): boolean {
  const remoteParts = remote.split('.')
  for (const [index, chunk] of installed.split('.').entries()) {
    const [installedPart, remotePart] = [parseChunk(chunk), parseChunk(remoteParts[index] ?? '0')]
    if (installedPart !== remotePart) return installedPart < remotePart
  }
  return false
}
