import { listingFeedbackUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { ask } from '../../base/network/ask'
import { NetworkService } from '../../base/network/NetworkService'
import type { AppState } from '../AppState'
import type { Auth } from '../auth/Auth'

/** What was reported about the agent's listings. */
export class ListingFeedback {
  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState
  ) {}

  /** How many listings are said to be no longer available; 0 when that cannot be read. */
  getFeedbackPromptCount = async (): Promise<number> => {
    let count = 0
    await ask({
      send: () => {
        const data = {
          region: COUNTRY,
          brand: 'kvo',
          agentId: String(this.authStore.data?.user.agentId ?? ''),
          scope: 'DORVELLE',
          columns: ['listingId'],
          types: ['NLA_CONFIRMED_PROMPT', 'NLA_WARNING_PROMPT']
        }
        const address = listingFeedbackUrl(this.appStateStore.locale)
        return NetworkService.get<unknown[] | null>('/listing/prompts', { data }, null, address)
      },
      log: 'Error while fetching listing prompts',
      onSuccess: prompts => {
        count = prompts?.length ?? 0
      }
    })
    return count
  }
}
