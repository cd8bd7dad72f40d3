import type { CroppedPicture, PixelRectangle } from './CroppedPicture'
import { createCanvas, loadPicture, storeCanvas } from './canvas'

export async function pictureSize(uri: string): Promise<{ width: number; height: number }> {
  const { naturalWidth, naturalHeight } = await loadPicture(uri)
  return { width: naturalWidth, height: naturalHeight }
}

export async function cropPicture(uri: string, rectangle?: PixelRectangle): Promise<CroppedPicture> {
  const picture = await loadPicture(uri)
  const whole = { originX: 0, originY: 0, width: picture.naturalWidth, height: picture.naturalHeight }
  const { originX, originY, width, height } = rectangle ?? whole
  const [canvas, context] = createCanvas(width, height)
  context.drawImage(picture, originX, originY, width, height, 0, 0, width, height)
  return { uri: storeCanvas(canvas), width, height }
}
