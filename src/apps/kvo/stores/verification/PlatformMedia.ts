import type { LocalFile } from '@platform/files/LocalFile'
import { readFile } from '@platform/files/localFiles'
import { moderationUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { NetworkService } from '../../base/network/NetworkService'
import type { AppState } from '../AppState'

/** What the uploaded file belongs to, such as a listing. */
export interface UploadTarget {
  entityType: string
  entityId: number | string
}

/** A temporary URL for uploading one file without the agent's token. */
export interface PresignedUpload {
  uploadUrl: string
  headers?: Record<string, string>
  documentId: string
}

/** Uploads files directly to the file storage. Throws if an upload fails. */
export class PlatformMedia {
  constructor(readonly appStateStore: AppState) {}

  /** Requests a temporary URL for an upload. `checksum` is the MD5 digest of the file's bytes, in Base64. */
  uploadPresignedUrl = (
    { name, type, size }: LocalFile & { size?: number },
    target: UploadTarget,
    checksum: string
  ): Promise<PresignedUpload> =>
    NetworkService.post<PresignedUpload>(
      `/documents/presigned-url?country=${COUNTRY}&brand=kvo`,
      { data: { fileName: name, contentType: type, size, checksum, ...target } },
      null,
      moderationUrl(this.appStateStore.locale)
    )

  uploadFileWithPresignedUrl = async (
    { uploadUrl, headers, documentId }: PresignedUpload,
    file: LocalFile,
    signal?: AbortSignal
  ): Promise<{ documentId: string }> => {
    // Use plain `fetch`, because the file storage must not get the agent's token.
    const response = await fetch(uploadUrl, {
      method: 'PUT',
      headers: { 'Content-Type': file.type, ...headers },
      // Send the file's bytes, because phones can only send file objects inside a `FormData`.
      body: (await readFile(file)) as BodyInit,
      signal
    })
    if (!response.ok) throw new Error(`The file was refused with ${response.status}`)
    return { documentId }
  }
}
