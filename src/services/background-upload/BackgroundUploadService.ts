import { key, singleton } from '@core/container/container'
import { HttpClient } from '@core/network/HttpClient'
import { type FormFields, multipart, uploadTimeout } from '@core/network/multipart'
import { BackgroundUploadEndpoint } from './BackgroundUploadEndpoint'

interface Upload<T> {
  data: FormFields<T>
  headers?: Record<string, string>
}

export const backgroundUploadClientId = key<BackgroundUploadService>('backgroundUploadClientId')

/** Uploads forms with files. Any number of uploads can run at the same time. */
@singleton(HttpClient, BackgroundUploadEndpoint)
export class BackgroundUploadService {
  constructor(
    private client: HttpClient,
    private endpoint: BackgroundUploadEndpoint
  ) {}

  async post<Answer, T>(path: string, { data, headers }: Upload<T>): Promise<Answer> {
    const client = this.client.extend({ prefix: this.endpoint.domain() })
    return client.post(path, { body: await multipart(data), headers, timeout: uploadTimeout })
  }
}
