import { singleton } from '@core/container/container'
import { internalEndpoint, ServiceEndpoint } from '../serviceClient'

/** The media service takes the files too. */
@singleton()
export class BackgroundUploadEndpoint extends ServiceEndpoint {
  override service = 'media'
}
export const InternalBackgroundUploadEndpoint = internalEndpoint(BackgroundUploadEndpoint)
