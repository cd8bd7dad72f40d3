import { uploadTimeout } from '@core/network/multipart'
import { createNetworkService } from './NetworkService'
import { RestClient } from './RestClient'

/** The same calls for files, which take their time; `progressSubscription` follows them. */
export const UploadNetworkService = createNetworkService(new RestClient(uploadTimeout))
