import { transient } from '@core/container/container'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { success } from '@core/results/Result'
import { BffApi, type LinkedMediaResponse } from '@service/bff/BffApi'
import { defer, map } from 'rxjs'

/** Checks whether a link or an embed code leads to a video that can be shown, and finds the URL of its player. */
@transient(BffApi)
export class ValidateEmbedMediaUseCase extends ObservableUseCase<[{ html: string }], LinkedMediaResponse> {
  constructor(private api: BffApi) {
    super()
  }

  execute({ html }: { html: string }) {
    return defer(() => this.api.validateEmbedMediaURL(html)).pipe(map(response => success(response)))
  }

  onException() {}
}
