import { path } from '@core/network/path'
import { agentApiUrl } from '../../../base/addresses/serviceUrls'
import type { Country, Locale } from '../../../base/constants/build'
import { addQuery } from '../../../base/network/encode'
import { NetworkService } from '../../../base/network/NetworkService'

/** Saves on the server whether the agent wants the newest listing editor for new listings. */
export const updateAgentIsListingV3FlowOpted = (
  userId: number | string,
  isListingV3FlowOpted: boolean,
  locale: Locale,
  region: Country
): Promise<unknown> =>
  NetworkService.patch(
    addQuery(path`/agent/${userId}`, `locale=${locale}&region=${region}`),
    { data: { isListingV3FlowOpted, audit: { userId } } },
    null,
    agentApiUrl(locale),
    'v3'
  )
