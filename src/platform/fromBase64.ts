/**
 * Decodes base64. `Uint8Array.from` takes ten times as long, which shows with photos and with records that start-up
 * waits for.
 */
export function fromBase64(text: string): Uint8Array<ArrayBuffer> {
  const chars = atob(text)
  const bytes = new Uint8Array(chars.length)
  for (let index = 0; index < chars.length; index++) bytes[index] = chars.charCodeAt(index)
  return bytes
}
