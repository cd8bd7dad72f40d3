import { isDefinitiveFailure } from '@core/network/isDefinitiveFailure'
import { bffUrl } from '../base/addresses/serviceUrls'
import { logFailure } from '../base/logging/logFailure'
import { NetworkService } from '../base/network/NetworkService'
import type { AppState } from './AppState'

export class EmbedVideoService {
  constructor(readonly appStateStore: Pick<AppState, 'locale'>) {}

  /** Resolves to the target of a short link, to null without a target, or to undefined if the request failed. */
  async expandTiktok(urlOrig: string): Promise<unknown> {
    try {
      const base = bffUrl(this.appStateStore.locale)
      return await NetworkService.post('/linked-media/expand-url/tiktok', { data: { urlOrig } }, null, base)
    } catch (error) {
      logFailure('Error while expanding url', error)
      return isDefinitiveFailure(error) ? null : undefined
    }
  }
}
