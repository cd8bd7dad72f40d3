import { path } from '@core/network/path'
import { sendChange } from '@core/network/sendChange'
import { kvoSf2BaseUrl } from '../base/addresses/serviceUrls'
import { COUNTRY } from '../base/constants/build'
import { NOOP } from '../base/constants/common'
import { logFailure } from '../base/logging/logFailure'
import { NetworkService } from '../base/network/NetworkService'
import { runRequest } from '../base/network/runRequest'
import { getHeader } from './auth/clientHeaders'

interface Appeal {
  mediaId: number | string
  comment: string
}

interface AppealResponse {
  /** 0 if the appeal was accepted. */
  status: number
  result?: string
}

/** Sends an agent's appeal against the suspension of a photo or video. */
export class RequestMediaReviewNetworkModule {
  /**
   * Sends the appeal. If the service refuses it, `onFailure` gets the reason. `isSent` checks whether the service has
   * received it.
   */
  async sendAppeal(
    { mediaId, comment }: Appeal,
    locale: string,
    onSuccess: () => unknown = NOOP,
    onFailure: (reason?: string) => unknown = NOOP,
    isSent?: () => Promise<boolean | undefined>,
    onUnknown = onFailure as () => unknown
  ): Promise<void> {
    await runRequest({
      send: async () => {
        const send = () =>
          NetworkService.post<AppealResponse>(
            `${path`/media/moderation/status/${mediaId}/appeal`}?region=${COUNTRY}`,
            { data: { comment } },
            { headers: { ...getHeader(locale), 'Content-Type': 'application/json' }, validateStatuses: [400] },
            kvoSf2BaseUrl(locale)
          )
        const changeResult = await sendChange({ send, isDone: isSent, once: `appeal ${mediaId}` })
        if (changeResult.outcome === 'refused') throw changeResult.error
        if (changeResult.outcome === 'unknown' && changeResult.error)
          logFailure('Error while sending appeal', changeResult.error)
        return changeResult
      },
      log: 'Error while sending appeal',
      onSuccess: changeResult => {
        if (changeResult.outcome === 'unknown') return onUnknown()
        // If the response was lost, `isSent` has already confirmed that the appeal arrived, so assume success.
        const { status, result } = changeResult.response ?? { status: 0 }
        // Leave out the ID of the media item, which means nothing to agents.
        return status === 0 ? onSuccess() : onFailure(result?.replace(/\bid \d+ /, ''))
      },
      onFailure: () => onFailure()
    })
  }
}
