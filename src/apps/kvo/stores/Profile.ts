import { path } from '@core/network/path'
import { makeAutoObservable, observable } from 'mobx'
import { agentApiUrl } from '../base/addresses/serviceUrls'
import { COUNTRY } from '../base/constants/build'
import { NOOP } from '../base/constants/common'
import { logFailure } from '../base/logging/logFailure'
import { NetworkService, type RequestOptions } from '../base/network/NetworkService'
import type { AppState } from './AppState'
import type { AccountRule } from './auth/accounts'
import { change } from './change'

export interface ContactInformation {
  street1?: string
  street2?: string
  city?: string
  postcode?: string
  region?: { code?: string; description?: string }
  fax?: { subscriberNumber?: string }
  mobile?: {
    countryCode?: string
    subscriberNumber?: string
    nationalDestinationCode?: string
    nationalDestinationCodeInternational?: string
  }
  lineId?: string
}

/** The agent's record. Until it is loaded, everything is missing. */
export interface ProfileData {
  id?: number
  /** Addresses; the first picture is the one that others see. */
  photo?: string[]
  description?: string
  website?: string
  jobTitle?: string
  agency?: { id?: number; name?: string; ceaLicenseNo?: string }
  isCorporateAccount?: boolean
  isListingV3FlowOpted?: boolean
  /** The same person's accounts on the country's other marketplace. */
  overlapAgent?: { id: number }[]
  webUser?: {
    id?: number
    subscriptionEnd?: { date?: string }
    accountRule?: AccountRule
    person?: { contactInformation?: ContactInformation }
  }
}

export interface Rewards {
  id?: string
  tier?: { code?: string }
  rewardPoint?: number
}

type AgentId = number | string | undefined

export class Profile {
  profileData: ProfileData = {}
  rewardsData: Rewards | undefined = undefined
  /** The profile is on its way. */
  isLoading = false
  /** Grows at every sign-out, so that late answers about the agent before are dropped. */
  private turn = 0

  constructor(
    readonly appStateStore: AppState,
    private readonly signedInAgent: () => AgentId
  ) {
    makeAutoObservable<Profile, 'turn' | 'signedInAgent'>(
      this,
      { appStateStore: false, signedInAgent: false, turn: false, profileData: observable.ref },
      { autoBind: true }
    )
  }

  /** Tells whether the profile was loaded. Before the agent is signed in, the access token has to come along. */
  async fetchProfile(
    { agentId, accessToken }: { agentId: AgentId; accessToken?: string },
    successCallback: () => void = NOOP,
    failureCallback: () => void = NOOP
  ): Promise<boolean> {
    const { turn } = this
    const headers = { Authorization: accessToken && `Bearer ${accessToken}` }
    this.isLoading = true
    try {
      const profileData = await this.get<ProfileData>(path`/agent/${String(agentId)}`, headers)
      if (turn !== this.turn) return false
      change<Profile>(this, { profileData, isLoading: false })
    } catch (error) {
      logFailure('Error while fetching profile', error)
      if (turn !== this.turn) return false
      change<Profile>(this, { isLoading: false })
      failureCallback()
      return false
    }
    successCallback()
    return true
  }

  async fetchRewards(): Promise<void> {
    const { turn } = this
    const agentId = this.signedInAgent()
    if (!agentId) return
    try {
      const rewardsData = await this.get<Rewards>(path`/agent/${agentId}/rewards`)
      if (turn === this.turn) change<Profile>(this, { rewardsData })
    } catch (error) {
      logFailure('Error while fetching rewards', error)
    }
  }

  clear() {
    this.turn += 1
    this.profileData = {}
    this.rewardsData = undefined
    this.isLoading = false
  }

  private get<T>(address: string, headers?: RequestOptions['headers']): Promise<T> {
    const { locale } = this.appStateStore
    return NetworkService.get<T>(address, { data: { region: COUNTRY, locale } }, { headers }, agentApiUrl(locale))
  }
}
