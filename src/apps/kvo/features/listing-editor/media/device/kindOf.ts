import type { MediaKind } from '@platform/photos/PhoneLibrary'
import { MediaType } from '../../../../base/constants/media'
import { mediaKinds, type UploadedClass } from '../mediaKinds'

/** Returns which kind of media to load from the phone. */
export const kindOf = (mediaClass: UploadedClass): MediaKind =>
  mediaKinds[mediaClass].mediaType === MediaType.Image ? 'Photos' : 'Videos'
