import { path } from '@core/network/path'
import { kvoSf2BaseUrl } from '../base/addresses/serviceUrls'
import { COUNTRY } from '../base/constants/build'
import { NOOP } from '../base/constants/common'
import { ask } from '../base/network/ask'
import { NetworkService } from '../base/network/NetworkService'
import { getHeader } from './auth/clientHeaders'

interface Appeal {
  mediaId: number | string
  comment: string
}

interface AppealAnswer {
  /** 0 when the appeal is taken. */
  status: number
  result?: string
}

/** Lets an agent object to the suspension of a picture or film. */
export class RequestMediaReviewNetworkModule {
  /** `onFailure` gets the reason when the appeal is refused. */
  async sendAppeal(
    { mediaId, comment }: Appeal,
    locale: string,
    onSuccess: () => unknown = NOOP,
    onFailure: (reason?: string) => unknown = NOOP
  ): Promise<void> {
    await ask({
      send: () =>
        NetworkService.post<AppealAnswer>(
          `${path`/media/moderation/status/${mediaId}/appeal`}?region=${COUNTRY}`,
          { data: { comment } },
          { headers: { ...getHeader(locale), 'Content-Type': 'application/json' }, validateStatuses: [400] },
          kvoSf2BaseUrl(locale)
        ),
      log: 'Error while sending appeal',
      onSuccess: ({ status, result }) =>
        // Agents do not know the medium by its number.
        status === 0 ? onSuccess() : onFailure(result?.replace(/\bid \d+ /, '')),
      onFailure: () => onFailure()
    })
  }
}
