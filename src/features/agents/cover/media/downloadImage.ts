import { fetchFile } from '@core/network/downloadFile'
import { ConnectionError } from '@core/network/errors'
import { storeFile } from '@platform/shareFile'
import { keepPickedFile, parseFileInfo } from '../../parts/pickedFiles'
import { getMimeType } from '../../parts/uploadTypes'

/** Downloads an image, so that it can be cropped and moderated. Resolves to its local URI. */
export async function downloadImage(address: string): Promise<string> {
  const extension = parseFileInfo(address).extension || 'jpg'
  const { content, type } = await fetchFile(address).catch(cause => {
    throw new ConnectionError({ cause })
  })
  const name = `img_${Date.now()}.${extension}`
  const file = await storeFile({ name, type: type || getMimeType(extension, 'IMAGE'), content })
  keepPickedFile(file.uri, { name, type: file.type, size: content.byteLength })
  return file.uri
}
