import { MediaTypes } from '@service/media/mediaCodes'

/** Returns the MIME type for a file extension, which may be empty, and a media type. */
export const getMimeType = (extension: string, mediaType: string): string =>
  mediaType === MediaTypes.Movie ? `video/${extension || 'mp4'}` : `image/${extension || 'jpeg'}`
