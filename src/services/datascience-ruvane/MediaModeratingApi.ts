import { singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { datascienceRuvaneApiClientId } from './DatascienceRuvaneApiModule'

interface Moderation {
  /** "suspend" refuses the file. */
  decision: string
  detections: unknown[]
}

export type ModerationAnswer = Moderation | { data: Moderation }

@singleton(datascienceRuvaneApiClientId)
export class MediaModeratingApi {
  constructor(private client: HttpClient) {}

  moderateImageFile(form: FormData): Promise<ModerationAnswer> {
    return this.client.post('agent-background/file', { body: form })
  }

  moderateDocument(form: FormData): Promise<ModerationAnswer> {
    return this.client.post('process-pdf/file', { body: form })
  }
}
