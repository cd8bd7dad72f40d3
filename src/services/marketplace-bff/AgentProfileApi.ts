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

/** The fields to change. All others stay as they are. */
export interface AgentProfileChanges {
  aboutYou?: string
  jobTitle?: string
  socialProfiles?: SocialLinks
  languageIds?: number[]
  frameColor?: string | null
  frameText?: string | null
}

/** The changed fields, in the format of the profile. */
export interface ChangedAgentProfile extends Omit<AgentProfileChanges, 'languageIds'> {
  agentId: number
  languages?: Language[]
}

export interface PhotoChange {
  /** Null removes the photo. */
  mediaId: number | null
  frameColor?: string | null
  frameText?: string | null
}

@singleton(marketplaceBffApiClientId)
export class AgentProfileApi {
  constructor(private client: HttpClient) {}

  getAgentProfile(options?: Options): Promise<{ data: AgentProfile }> {
    // In the stored profile, null clears a field, and a missing field leaves it unchanged.
    return this.client.get('bff/agent-profile', { query: viewQuery(options), keepsNull: true })
  }

  getAllSpecializations(options?: Options): Promise<{ data: Specialization[] }> {
    return this.client.get('bff/agent/specializations', { query: viewQuery(options) })
  }

  updateSpecializations(specializationIds: number[]): Promise<unknown> {
    return this.client.put('bff/agent/agent-profile/specializations/update', { json: { specializationIds } })
  }

  getAllLanguages(options?: Options): Promise<{ data: Language[] }> {
    return this.client.get('bff/languages', { query: viewQuery(options) })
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

const viewQuery = ({ marketplace = 'kvo', locale = 'en' }: Options = {}) => ({ marketplace, locale })
