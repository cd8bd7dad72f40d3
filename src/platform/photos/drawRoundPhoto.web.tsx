import { createCanvas, loadPicture, storeCanvas } from './canvas'
import type { RoundPhoto } from './RoundPhoto'

export async function drawRoundPhoto({ uri, size, ring, overlaySvg }: RoundPhoto): Promise<string> {
  const photo = await loadPicture(uri)
  const overlay = overlaySvg && (await loadPicture(`data:image/svg+xml;base64,${btoa(overlaySvg)}`))
  const [canvas, context] = createCanvas(size, size)
  const centre = size / 2

  context.save()
  context.beginPath()
  context.arc(centre, centre, centre, 0, 2 * Math.PI)
  context.clip()
  const scale = Math.max(size / photo.naturalWidth, size / photo.naturalHeight)
  const width = photo.naturalWidth * scale
  const height = photo.naturalHeight * scale
  context.drawImage(photo, (size - width) / 2, (size - height) / 2, width, height)
  context.restore()
  if (ring) {
    context.beginPath()
    context.arc(centre, centre, centre - ring.width / 2, 0, 2 * Math.PI)
    context.strokeStyle = ring.colour
    context.lineWidth = ring.width
    context.stroke()
  }
  if (overlay) context.drawImage(overlay, 0, 0, size, size)
  return storeCanvas(canvas)
}

/** Renders nothing: browsers draw on an offscreen canvas. */
export const DrawingBoard = () => null
