/**
 * Decodes base64. Don't use `Uint8Array.from`: it takes ten times as long, which is noticeable with photos and at
 * start-up.
 */
export function fromBase64(text: string): Uint8Array<ArrayBuffer> {
  const chars = atob(text)
  const bytes = new Uint8Array(chars.length)
  for (let index = 0; index < chars.length; index++) bytes[index] = chars.charCodeAt(index)
  return bytes
}
