import { MediaTypes } from '@service/media/mediaCodes'

/** Returns the MIME type of a file to upload. Without an extension, assumes an MP4 video or a JPEG image. */
export const getMimeType = (extension: string, mediaType: string): string =>
  mediaType === MediaTypes.Movie ? `video/${extension || 'mp4'}` : `image/${extension || 'jpeg'}`
