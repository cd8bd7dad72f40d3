import { MAX_FILE_SIZE_BYTES } from '../media/bgMediaConfig'
import { sizeOf } from '../media/pickedPhotos'

/** Whether a local photo is too large to upload. */
export const isFileSizeExceeded = async (uri: string): Promise<boolean> => (await sizeOf({ uri })) > MAX_FILE_SIZE_BYTES
