import { singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { experimentAgentClientId } from './ExperimentAgentModule'

/** The facts that the description is generated from. */
export interface DescriptionRequest {
  /** Code of the listing type. */
  saleType?: string | null
  bedroom?: number | null
  bathroom?: number | null
  area?: number | null
  areaType?: string | null
  propertyType?: string | null
  address: string
  /** Types of nearby places, separated by commas. */
  amenities: string
  latitude?: number | string | null
  longitude?: number | string | null
  availability?: string
  diversityFriendly: boolean
  selectedProjectAmenities?: string
  selectedFeatures: string[]
}

export interface GeneratedDescription {
  headline: string
  text: string
  remainingAttempts: number
  totalAttempts: number
}

export interface AlternateDescription {
  headline: string
  description: string
}

export interface AttemptDetail {
  remainingAttempts: number
  totalAttempts: number
}

type Id = number | string

@singleton(experimentAgentClientId)
export class ChatGptApi {
  constructor(private client: HttpClient) {}

  /** Each call uses up one of the agent's attempts. */
  generateDescription(json: DescriptionRequest, agentId: Id): Promise<GeneratedDescription> {
    return this.client.post('v1/chatgpt/listing-description', { json, query: { agentId } })
  }

  /** Has a short timeout, since the agent's own texts can be used instead. */
  generateAlternateDescription(json: AlternateDescription, agentId: Id): Promise<AlternateDescription> {
    return this.client.post('v1/chatgpt/modify-headline-description', { json, query: { agentId }, timeout: 10_000 })
  }

  getAttemptDetail(agentId: Id): Promise<AttemptDetail> {
    return this.client.get('v1/chatgpt/attempt-details', { query: { agentId } })
  }
}
