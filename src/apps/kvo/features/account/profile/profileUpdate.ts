import type { ProfileData } from '../../../stores/Profile'

/** Profile fields as sent to the service. Missing ones stay unchanged. */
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

/** Returns whether the agent has changed the profile. An empty string and a missing value count as different. */
export function hasProfileChanged(copy: ProfileData, saved: ProfileData): boolean {
  const [copyValues, savedValues] = [comparedValues(copy), comparedValues(saved)]
  return copyValues.some((value, index) => value !== savedValues[index])
}

function comparedValues(profile: ProfileData) {
  const { agencyName, ceaLicenseNo, mobile, ...values } = profileUpdate(profile)
  return [...Object.values(values), mobile.countryCode, mobile.number]
}
