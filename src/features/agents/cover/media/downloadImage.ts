import { fetchFile } from '@core/network/downloadFile'
import { ConnectionError } from '@core/network/errors'
import { storeFile } from '@platform/files/shareFile'
import { parseFileInfo, rememberPickedFile } from '../../parts/pickedFiles'
import { getMimeType } from '../../parts/uploadTypes'

/** Downloads an image, so that it can be cropped and moderated. Resolves to its local URI. */
export async function downloadImage(url: string): Promise<string> {
  const extension = parseFileInfo(url).extension || 'jpg'
  const { content, type } = await fetchFile(url).catch(cause => {
    throw new ConnectionError({ cause })
  })
  const name = `img_${Date.now()}.${extension}`
  const file = await storeFile({ name, type: type || getMimeType(extension, 'IMAGE'), content })
  rememberPickedFile(file.uri, { name, type: file.type, size: content.byteLength })
  return file.uri
}
