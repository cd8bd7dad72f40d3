import { singleton } from '@core/container/container'
import type { Result } from '@core/results/Result'
import { PreviewEndpoint, type PreviewRequest } from './PreviewEndpoint'

@singleton(PreviewEndpoint)
export class PreviewApi {
  constructor(private endpoint: PreviewEndpoint) {}

  /** Returns the URL of a listing's public page. Sends no request. */
  generatePreviewUrl(request: PreviewRequest): Result<string> {
    return this.endpoint.generatePreviewUrl(request)
  }
}
