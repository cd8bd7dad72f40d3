import { singleton } from '@core/container/container'
import { buildProfileId } from '@core/environment/EnvModule'
import type { HttpClient } from '@core/network/HttpClient'
import type { BuildProfile } from '@platform/build/BuildProfile'
import { noCacheHeaders, type Region, regions } from '../defaults'
import { aiVideoClientId } from './AiVideoModule'

export interface VideoGenerationIntent {
  /** Whether the agent has requested a video of the listing. */
  generateVideo?: boolean
}

export interface ImageAnalysis {
  /** The photo's media ID. */
  id: number
  analysisResult: {
    /** The suggested caption, and its confidence from 0 to 100. */
    tag: { value: string; confidence: number }
  }
}

type Id = number | string

@singleton(aiVideoClientId, buildProfileId)
export class AiVideoApi {
  constructor(
    private client: HttpClient,
    private profile: BuildProfile
  ) {}

  getRegion(): Region {
    return regions[this.profile] ?? 'sg'
  }

  getVideoGenerationIntent(listingId: Id): Promise<VideoGenerationIntent> {
    return this.client.get('v1/aivideo/getVideoGenIntent', { query: { listingId } })
  }

  /** Requests a video. */
  updateVideoGenerationIntent(listingId: Id): Promise<unknown> {
    return this.client.get('v1/aivideo/updateVideoGenIntent', { query: { listingId }, headers: noCacheHeaders })
  }

  analyseImages(listingId: Id, agentId: Id): Promise<ImageAnalysis[]> {
    return this.client.get('v1/image/analyze', { query: { listingId, agentId, region: this.getRegion() } })
  }
}
