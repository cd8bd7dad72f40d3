import { MediaTypes } from '@service/media/mediaCodes'

/** The MIME type of a file with this extension, which may be empty, among media of this type. */
export const getMimeType = (extension: string, mediaType: string): string =>
  mediaType === MediaTypes.Movie ? `video/${extension || 'mp4'}` : `image/${extension || 'jpeg'}`
