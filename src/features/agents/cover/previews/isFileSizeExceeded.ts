import { MAX_FILE_SIZE_BYTES } from '../media/bgMediaConfig'
import { sizeOf } from '../media/pickedPhotos'

/** Whether a photo of the phone is too large to be uploaded. */
export const isFileSizeExceeded = async (uri: string): Promise<boolean> => (await sizeOf({ uri })) > MAX_FILE_SIZE_BYTES
