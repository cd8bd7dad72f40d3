import type { AgentProfile, ProfileMedia, SocialLinks, Specialization } from '@core/agent-profile/AgentProfile'
import { singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { marketplaceBffApiClientId } from './MarketplaceBffApiModule'

interface Options {
  marketplace?: string
  locale?: string
}

export interface Language {
  id: number
  name: string
  code: string
}

export interface Skill {
  id: number
  name: string
  code: string
}

/** The fields to change; the others stay as they are. */
export interface AgentProfileChanges {
  aboutYou?: string
  jobTitle?: string
  socialProfiles?: SocialLinks
  languageIds?: number[]
  frameColor?: string | null
  frameText?: string | null
}

/** What has changed, in the form of the profile. */
export interface ChangedAgentProfile extends Omit<AgentProfileChanges, 'languageIds'> {
  agentId: number
  languages?: Language[]
}

export interface PhotoChange {
  /** None takes the photo away. */
  mediaId: number | null
  frameColor?: string | null
  frameText?: string | null
}

@singleton(marketplaceBffApiClientId)
export class AgentProfileApi {
  constructor(private client: HttpClient) {}

  getAgentProfile(options?: Options): Promise<{ data: AgentProfile }> {
    // The profile that the app keeps is emptied by null, and left as it is by a missing field.
    return this.client.get('bff/agent-profile', { query: view(options), keepsNull: true })
  }

  getAllSpecializations(options?: Options): Promise<{ data: Specialization[] }> {
    return this.client.get('bff/agent/specializations', { query: view(options) })
  }

  updateSpecializations(specializationIds: number[]): Promise<unknown> {
    return this.client.put('bff/agent/agent-profile/specializations/update', { json: { specializationIds } })
  }

  getAllLanguages(options?: Options): Promise<{ data: Language[] }> {
    return this.client.get('bff/languages', { query: view(options) })
  }

  updateAgentProfile(json: AgentProfileChanges): Promise<{ data: { data: ChangedAgentProfile } }> {
    return this.client.patch('bff/agent-profile/update', { json, keepsNull: true })
  }

  getAllSkills(): Promise<{ data: Skill[] }> {
    return this.client.get('bff/agent/skills')
  }

  updateSkills(skillIds: number[]): Promise<unknown> {
    return this.client.put('bff/agent/agent-profile/skills/update', { json: { skillIds } })
  }

  updatePhoto(json: PhotoChange): Promise<{ isSuccess: boolean; data: { profileImage: ProfileMedia[] } }> {
    return this.client.put('bff/agent-profile/update-photo', { json })
  }
}

const view = ({ marketplace = 'kvo', locale = 'en' }: Options = {}) => ({ marketplace, locale })
