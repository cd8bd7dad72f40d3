import type { ImageAnalysis, VideoGenerationIntent } from '@service/ai-video/AiVideoApi'
import { aiServiceUrl } from '../../../../base/addresses/serviceUrls'
import { COUNTRY, LOCALE } from '../../../../base/constants/build'
import { NetworkService } from '../../../../base/network/NetworkService'

type Id = number | string

const get = <T>(path: string, data: object) =>
  NetworkService.get<T>(path, { data }, { headers: { 'Content-Type': 'application/json' } }, aiServiceUrl(LOCALE))

/** Loads whether an AI video of the listing has been requested. */
export const fetchAiVideoGenerationIntent = (listingId: Id) =>
  get<VideoGenerationIntent>('/aivideo/getVideoGenIntent', { listingId })

/** Requests an AI video of the listing. */
export const updateAiVideoGenerationIntent = (listingId: Id) => get('/aivideo/updateVideoGenIntent', { listingId })

/** Requests an AI analysis of what each of the listing's photos shows, such as a kitchen. */
export const analyseImages = (listingId: Id, agentId: Id) =>
  get<ImageAnalysis[]>('/image/analyze', { listingId, agentId, region: COUNTRY })
