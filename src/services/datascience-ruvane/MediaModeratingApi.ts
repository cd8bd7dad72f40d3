import { singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { uploadTimeout } from '@core/network/multipart'
import { datascienceRuvaneApiClientId } from './DatascienceRuvaneApiModule'

interface Moderation {
  /** "suspend" refuses the file. */
  decision: string
  detections: unknown[]
}

export type ModerationAnswer = Moderation | { data: Moderation }

/** Checks a file before others may see it. The form holds it as "file"; `multipart` makes such forms. */
@singleton(datascienceRuvaneApiClientId)
export class MediaModeratingApi {
  constructor(private client: HttpClient) {}

  moderateImageFile(form: FormData, timeout = uploadTimeout): Promise<ModerationAnswer> {
    return this.client.post('agent-background/file', { body: form, timeout })
  }

  moderateDocument(form: FormData): Promise<ModerationAnswer> {
    return this.client.post('process-pdf/file', { body: form, timeout: uploadTimeout })
  }
}
