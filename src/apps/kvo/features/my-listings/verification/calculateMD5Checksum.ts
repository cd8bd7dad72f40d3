import { fromBase64 } from '@platform/files/fromBase64'
import { readFile } from '@platform/files/localFiles'
import { md5 } from 'js-md5'
import type { FileInfo } from './fileInfo'

/** Returns the checksum of the file's content, in base64. */
export async function calculateMD5Checksum(file?: Pick<FileInfo, 'uri' | 'base64'> | null): Promise<string> {
  try {
    if (!file) throw new Error('File info is required')
    return md5.base64(file.base64 ? fromBase64(file.base64) : await readFile(file))
  } catch (error) {
    const reason = (error instanceof Error && error.message) || 'Unknown error'
    throw new Error(`MD5 calculation failed: ${reason}`, { cause: error })
  }
}
