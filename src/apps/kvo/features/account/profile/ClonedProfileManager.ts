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
  unconfirmedSaves: readonly UnconfirmedSave<ProfileUpdate, ProfileData>[] = []
  /** The saved profile that the copy was last synced with. */
  private lastSynced: ProfileData

  constructor(saved: ProfileData) {
    this.lastSynced = saved
    this.profile = clone(saved)
    makeAutoObservable<this, 'lastSynced' | 'contact'>(
      this,
      { lastSynced: false, contact: false, unconfirmedSaves: false },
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

  /** Updates the copy from a newer saved profile, except for the fields that the agent has changed. */
  follow(saved: ProfileData) {
    const edited = this.profile
    const next = clone(saved)
    // Also keep fields that differ from an unconfirmed save, because the server may have stored changes that the agent
    // has undone since.
    const unconfirmedVersions = this.unconfirmedSaves.map(({ read, typed }) => mergeChanges(read, typed, edited))
    for (const before of [this.lastSynced, ...unconfirmedVersions].map(clone)) {
      for (const name of ownFields) {
        if (!comparer.structural(edited[name], before[name])) keepField(next, edited, name)
      }
      for (const name of contactFields) {
        if (!comparer.structural(contactOf(edited)[name], contactOf(before)[name])) {
          keepContactField(contactOf(next), contactOf(edited), name)
        }
      }
    }
    this.lastSynced = saved
    this.profile = next
  }

  private get contact(): ContactInformation {
    return contactOf(this.profile)
  }
}

const keepField = <N extends OwnField>(to: ProfileData, from: ProfileData, name: N) => {
  to[name] = from[name]
}
const keepContactField = <N extends ContactField>(to: ContactInformation, from: ContactInformation, name: N) => {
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
