import type { MediaKind } from '@platform/PhoneLibrary'
import { MediaType } from '../../../../base/constants/media'
import { mediaKinds, type UploadedClass } from '../mediaKinds'

/** What the phone's library is asked for. */
export const kindOf = (mediaClass: UploadedClass): MediaKind =>
  mediaKinds[mediaClass].mediaType === MediaType.Image ? 'Photos' : 'Videos'
