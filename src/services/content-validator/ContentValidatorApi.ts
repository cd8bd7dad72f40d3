import { transient } from '@core/container/container'
import { buildProfileId } from '@core/environment/EnvModule'
import type { HttpClient } from '@core/network/HttpClient'
import { path } from '@core/network/path'
import type { BuildProfile } from '@platform/build/BuildProfile'
import { regions } from '../defaults'
import { contentValidatorClientId } from './ContentValidatorModule'

export interface Content {
  /** What the text is used for. */
  key: 'description' | 'seller-pitch'
  value: string
}

export interface WordListResponse {
  /** Whether the text contains a word from the service's list of racist words. */
  contain: boolean
}

@transient(contentValidatorClientId, buildProfileId)
export class ContentValidatorApi {
  constructor(
    private client: HttpClient,
    private profile: BuildProfile
  ) {}

  checkRacistWords(content: Content): Promise<WordListResponse> {
    const market = regions[this.profile] ?? 'my'
    return this.client.post(path`v1/${market}/contents/contains/wordLists/racist`, { json: { contents: [content] } })
  }
}
