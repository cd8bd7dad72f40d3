import { fileToUpload, parseFileInfo } from '../../parts/pickedFiles'
import type { ImageToModerate } from '../saving/coverUseCases'

export const toImageToModerate = (uri: string): ImageToModerate => ({
  ...fileToUpload(uri),
  name: parseFileInfo(uri).fileName
})
