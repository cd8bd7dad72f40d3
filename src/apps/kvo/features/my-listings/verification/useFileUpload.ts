import { useLocalize } from '../../../base/contexts/useLocalize'
import { useStore } from '../../../stores/StoreProvider'
import type { UploadTarget } from '../../../stores/verification/PlatformMedia'
import { calculateMD5Checksum } from './calculateMD5Checksum'
import type { FileInfo } from './fileInfo'

export const DocumentStatus = { Valid: 'Valid', Invalid: 'Invalid', Uploading: 'Uploading' } as const
export type DocumentStatus = (typeof DocumentStatus)[keyof typeof DocumentStatus]

interface ValidationResult {
  status: DocumentStatus
  /** Why the file can't be submitted. */
  message?: string
}

/** Validates and uploads files. `maximumSize` is in bytes, `allowedTypes` are MIME types. */
export function useFileUpload(maximumSize: number, allowedTypes: readonly string[]) {
  const { platformMedia } = useStore()
  const { formatMessage } = useLocalize()

  const validateFile = ({ size, type }: FileInfo): ValidationResult => {
    if (size > maximumSize) {
      const maxLimit = `${maximumSize / 1024 / 1024}MB`
      const message = formatMessage({ id: 'vl.file.size.exceeds.limit' }, { maxLimit })
      return { status: DocumentStatus.Invalid, message }
    }
    if (allowedTypes.includes(type)) return { status: DocumentStatus.Valid }
    return { status: DocumentStatus.Invalid, message: formatMessage({ id: 'vl.document.unsupported.file.type' }) }
  }

  /** Requests an upload URL, and uploads the file to it. Rejects if either fails. */
  const uploadFile = async (file: FileInfo, target: UploadTarget, signal?: AbortSignal) => {
    const { uri, name, type, size } = file
    const checksum = await calculateMD5Checksum(file)
    const presigned = await platformMedia.uploadPresignedUrl({ uri, name, type, size }, target, checksum)
    return platformMedia.uploadFileWithPresignedUrl(presigned, { uri, name, type }, signal)
  }

  return { validateFile, uploadFile }
}
