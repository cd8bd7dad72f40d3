import type { ProfileData } from '../../../stores/Profile'

/** What the service is sent of a profile. What is missing stays as it is. */
export interface ProfileUpdate {
  description?: string
  street1?: string
  street2?: string
  faxno?: string
  website?: string
  jobtitle?: string
  agencyId?: number | string
  agencyName?: string
  ceaLicenseNo?: string
  mobile: {
    countryCode?: string
    number?: string
    nationalDestinationCode?: string
    nationalDestinationCodeInternational?: string
  }
  city?: string
  postcode?: string
  regionCode?: string
  lineId?: string
}

export function profileUpdate({ description, website, jobTitle, agency, webUser }: ProfileData): ProfileUpdate {
  const { street1, street2, city, postcode, fax, region, mobile, lineId } = webUser?.person?.contactInformation ?? {}
  return {
    description,
    street1,
    street2,
    faxno: fax?.subscriberNumber,
    website,
    jobtitle: jobTitle,
    agencyId: agency?.id,
    agencyName: agency?.name,
    ceaLicenseNo: agency?.ceaLicenseNo,
    mobile: {
      countryCode: mobile?.countryCode,
      number: mobile?.subscriberNumber,
      nationalDestinationCode: mobile?.nationalDestinationCode,
      nationalDestinationCodeInternational: mobile?.nationalDestinationCodeInternational
    },
    city,
    postcode,
    regionCode: region?.code,
    lineId
  }
}

/** Whether there is something to save. A text that was emptied differs from one that was never there. */
export function hasProfileChanged(copy: ProfileData, saved: ProfileData): boolean {
  const [mine, theirs] = [comparedValues(copy), comparedValues(saved)]
  return mine.some((value, index) => value !== theirs[index])
}

function comparedValues(profile: ProfileData) {
  const { agencyName, ceaLicenseNo, mobile, ...values } = profileUpdate(profile)
  return [...Object.values(values), mobile.countryCode, mobile.number]
}
