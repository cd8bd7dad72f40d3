import { uploadTimeout } from '@core/network/multipart'
import { createNetworkService } from './NetworkService'
import { RestClient } from './RestClient'

/** Like `NetworkService`, but with a longer timeout for files. `progressSubscription` reports an upload's progress. */
export const UploadNetworkService = createNetworkService(new RestClient(uploadTimeout))
