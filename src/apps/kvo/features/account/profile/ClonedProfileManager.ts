import { mergeChanges } from '@core/network/mergeChanges'
import type { UnconfirmedSave } from '@core/network/unconfirmedSave'
import { comparer, makeAutoObservable } from 'mobx'
import type { ContactInformation, ProfileData } from '../../../stores/Profile'
import type { ProfileUpdate } from './profileUpdate'

interface OwnAgency {
  id?: number | string
  name?: string
  ceaLicenseNo?: string
}

const ownFields = ['description', 'website', 'jobTitle', 'agency'] as const
const contactFields = ['street1', 'street2', 'city', 'postcode', 'region', 'fax'] as const

type OwnField = (typeof ownFields)[number]
type ContactField = (typeof contactFields)[number]

/** Working copy of the agent's profile, with their unsaved changes. */
export class ClonedProfileManager {
  profile: ProfileData
  unanswered: readonly UnconfirmedSave<ProfileUpdate, ProfileData>[] = []
  /** The saved profile that the copy was last synced with. */
  private followed: ProfileData

  constructor(saved: ProfileData) {
    this.followed = saved
    this.profile = clone(saved)
    makeAutoObservable<this, 'followed' | 'contact'>(
      this,
      { followed: false, contact: false, unanswered: false },
      { autoBind: true }
    )
  }

  updateStreet(street1 = '', street2 = '') {
    Object.assign(this.contact, { street1, street2 })
  }

  updateDescription(description = '') {
    this.profile.description = description
  }

  updateFax(subscriberNumber = '') {
    this.contact.fax = { subscriberNumber }
  }

  updateJobTitle(jobTitle = '') {
    this.profile.jobTitle = jobTitle
  }

  updateWebsite(website = '') {
    this.profile.website = website
  }

  updateCity(city = '') {
    this.contact.city = city
  }

  updateRegion(code: string) {
    this.contact.region = { code, description: '' }
  }

  updatePostalCode(postcode: string | undefined) {
    this.contact.postcode = postcode
  }

  updateAgency({ id, name, ceaLicenseNo }: OwnAgency) {
    this.profile.agency = { id, name, ceaLicenseNo }
  }

  /** Takes over a newer saved profile, except for what the agent has changed. */
  follow(saved: ProfileData) {
    const mine = this.profile
    const next = clone(saved)
    // The saved profile may contain changes that the agent has sent and undone since.
    const asSent = this.unanswered.map(({ read, typed }) => mergeChanges(read, typed, mine))
    for (const before of [this.followed, ...asSent].map(clone)) {
      for (const name of ownFields) {
        if (!comparer.structural(mine[name], before[name])) keepOwn(next, mine, name)
      }
      for (const name of contactFields) {
        if (!comparer.structural(contactOf(mine)[name], contactOf(before)[name])) {
          keepContact(contactOf(next), contactOf(mine), name)
        }
      }
    }
    this.followed = saved
    this.profile = next
  }

  private get contact(): ContactInformation {
    return contactOf(this.profile)
  }
}

const keepOwn = <N extends OwnField>(to: ProfileData, from: ProfileData, name: N) => {
  to[name] = from[name]
}
const keepContact = <N extends ContactField>(to: ContactInformation, from: ContactInformation, name: N) => {
  to[name] = from[name]
}

/** Every copy has contact information, even if the agent hasn't entered any. */
const contactOf = (copy: ProfileData): ContactInformation => copy.webUser!.person!.contactInformation!

function clone(profile: ProfileData): ProfileData {
  const copy: ProfileData = JSON.parse(JSON.stringify(profile))
  const { person, ...webUser } = copy.webUser ?? {}
  const contactInformation = person?.contactInformation ?? {}
  return { ...copy, webUser: { ...webUser, person: { ...person, contactInformation } } }
}
