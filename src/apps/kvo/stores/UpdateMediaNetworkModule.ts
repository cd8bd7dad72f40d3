import { path } from '@core/network/path'
import { kvoSf2BaseUrl } from '../base/addresses/serviceUrls'
import { COUNTRY } from '../base/constants/build'
import { NOOP } from '../base/constants/common'
import { NetworkService } from '../base/network/NetworkService'
import { runRequest } from '../base/network/runRequest'
import { getHeader } from './auth/clientHeaders'

interface MediaUpdate {
  id: number | string
  sortOrder?: number
  caption?: string
  statusCode?: string
}

/** Updates the position, the caption and the status of a media item. */
export class UpdateMediaNetworkModule {
  async sendUpdate(
    { id, sortOrder, caption, statusCode }: MediaUpdate,
    locale: string,
    onSuccess: () => unknown = NOOP,
    onFailure: () => unknown = NOOP
  ): Promise<void> {
    await runRequest({
      send: () =>
        NetworkService.put<{ media?: object }>(
          `${path`/media/${id}`}?region=${COUNTRY}`,
          { data: { sortOrder, caption, statusCode } },
          { headers: getHeader(locale) },
          kvoSf2BaseUrl(locale),
          'v0'
        ),
      log: 'Error while updating profile',
      onSuccess: ({ media }) => (media ? onSuccess() : onFailure()),
      onFailure: () => onFailure()
    })
  }
}
