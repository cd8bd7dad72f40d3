import { bffUrl } from '../addresses/serviceUrls'
import { NO_INTERNET_ERROR } from '../constants/network'
import type { AppState } from '../stores/AppState'
import { jsonHeaders, type Post } from './Post'

export class EmbedVideoService {
  constructor(
    private appState: Pick<AppState, 'locale'>,
    private post: Post,
    private logFailure: (text: string, error: unknown) => void
  ) {}

  /** Asks the back end where a short link leads; nothing when it cannot tell. */
  async expandTiktok(urlOrig: string): Promise<unknown> {
    try {
      const base = bffUrl(this.appState.locale)
      return await this.post('/linked-media/expand-url/tiktok', { data: { urlOrig } }, { headers: jsonHeaders }, base)
    } catch (error) {
      if (error !== NO_INTERNET_ERROR) this.logFailure('Error while expanding url', error)
      return undefined
    }
  }
}
