import { singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { uploadTimeout } from '@core/network/multipart'
import { datascienceRuvaneApiClientId } from './DatascienceRuvaneApiModule'

interface Moderation {
  /** "suspend" means that the file is refused. */
  decision: string
  detections: unknown[]
}

export type ModerationResponse = Moderation | { data: Moderation }

/** Checks a file before it is published. Send the file as the field "file" of a form made with `multipart`. */
@singleton(datascienceRuvaneApiClientId)
export class MediaModeratingApi {
  constructor(private client: HttpClient) {}

  moderateImageFile(form: FormData, timeout = uploadTimeout): Promise<ModerationResponse> {
    return this.client.post('agent-background/file', { body: form, timeout })
  }

  moderateDocument(form: FormData): Promise<ModerationResponse> {
    return this.client.post('process-pdf/file', { body: form, timeout: uploadTimeout })
  }
}
