import { uploadTimeout } from '@core/network/multipart'
import { createNetworkService } from './NetworkService'
import { RestClient } from './RestClient'

/** The same methods with a longer timeout, for files. Follow an upload with `progressSubscription`. */
export const UploadNetworkService = createNetworkService(new RestClient(uploadTimeout))
