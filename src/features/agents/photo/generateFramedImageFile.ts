import { cropPicture } from '@platform/photos/cropPicture'
import { drawRoundPhoto } from '@platform/photos/drawRoundPhoto'
import { downloadImage } from '../cover/media/downloadImage'
import { isRemoteUrl } from '../cover/media/isRemoteUrl'
import { rememberCroppedFile } from '../parts/pickedFiles'
import { CALL_NOW_FRAME_SVG } from '../person/callNowFrame'
import { FrameType } from '../person/FrameType'

export const FALLBACK_TEAL = '#009194'
export const FRAMED_PROFILE_FILENAME = 'agent-profile-framed.jpg'
export const FRAMED_PROFILE_MIME = 'image/jpeg'

/** Width and height of the framed photo, in pixels. */
const defaultSize = 512
const ringWidth = 6

/**
 * Draws the frame into a copy of the photo, for websites that don't support frames. Resolves to the local URIs of both
 * photos.
 */
export async function generateFramedImageFile(
  uri: string,
  frameType: FrameType,
  ringColour = FALLBACK_TEAL,
  size = defaultSize
): Promise<{ framedUri?: string; originalUri: string }> {
  const originalUri = isRemoteUrl(uri) ? await fetchPhoto(uri) : uri
  if (frameType === FrameType.Default) return { originalUri }
  const framedUri = await drawRoundPhoto({
    uri: originalUri,
    size,
    ...(frameType === FrameType.Teal && { ring: { colour: ringColour, width: ringWidth } }),
    ...(frameType === FrameType.CallNow && { overlaySvg: CALL_NOW_FRAME_SVG })
  })
  return { framedUri, originalUri }
}

/** Downloads a photo, and converts it to a format that the services accept. */
async function fetchPhoto(url: string): Promise<string> {
  const { uri } = await cropPicture(await downloadImage(url))
  rememberCroppedFile(uri, `profile-original-${Date.now()}`)
  return uri
}
