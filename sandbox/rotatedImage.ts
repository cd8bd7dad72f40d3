/** Returns an image rotated by `angle` degrees. */
export function rotatedImage(type: string, picture: Uint8Array, angle: number): Response {
  const address = `data:${type};base64,${Buffer.from(picture).toString('base64')}`
  const image = `<image href="${address}" width="100" height="100" transform="rotate(${angle} 50 50)"/>`
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">${image}</svg>`
  return new Response(drawing, { headers: { 'content-type': 'image/svg+xml' } })
}
