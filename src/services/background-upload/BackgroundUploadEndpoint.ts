import { singleton } from '@core/container/container'
import { internalEndpoint, ServiceEndpoint } from '../serviceClient'

/** Uploads go to the media service. */
@singleton()
export class BackgroundUploadEndpoint extends ServiceEndpoint {
  override service = 'media'
}
export const InternalBackgroundUploadEndpoint = internalEndpoint(BackgroundUploadEndpoint)
