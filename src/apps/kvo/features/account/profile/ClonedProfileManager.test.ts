import { ClonedProfileManager } from './ClonedProfileManager'
import { hasProfileChanged, profileUpdate } from './profileUpdate'

const contact = (contactInformation: object) => ({ webUser: { person: { contactInformation } } })
const saved = {
  website: 'tan.example',
  agency: { id: 1, name: 'Meridian', ceaLicenseNo: 'L1' },
  ...contact({ street1: '1 Old Road', city: 'Singapore', region: { code: 'E', description: 'East' }, lineId: 'grace' })
}

test('a newer profile replaces everything but the agent’s changes', () => {
  const copy = new ClonedProfileManager({})
  copy.follow(saved)
  copy.updateStreet('88 New Road')
  copy.updateAgency({ id: 2, name: 'Harbourline', ceaLicenseNo: 'L2' })
  copy.updateRegion('W')
  copy.follow({
    website: 'grace.example',
    agency: { id: 1, name: 'Meridian Realty', ceaLicenseNo: 'L1' },
    ...contact({ street1: '2 Old Road', city: 'Jurong', mobile: { countryCode: '+65', subscriberNumber: '81234567' } })
  })
  expect(profileUpdate(copy.profile)).toMatchObject({
    website: 'grace.example',
    agencyId: 2,
    agencyName: 'Harbourline',
    ceaLicenseNo: 'L2',
    street1: '88 New Road',
    street2: '',
    city: 'Jurong',
    regionCode: 'W',
    mobile: { countryCode: '+65', number: '81234567' }
  })
  expect(profileUpdate(saved).street1).toBe('1 Old Road')
})

test.each<[string, (copy: ClonedProfileManager) => void, boolean]>([
  ['clearing a text that was never set', copy => copy.updateDescription(), true],
  ['another agency', copy => copy.updateAgency({ id: 2 }), true],
  ['another name of the same agency', copy => copy.updateAgency({ id: 1, name: 'Other', ceaLicenseNo: 'L9' }), false],
  ['an unchanged text', copy => copy.updateWebsite('tan.example'), false],
  ['a postcode that stays missing', copy => copy.updatePostalCode(undefined), false]
])('%s: %p', (_, edit, isChange) => {
  const copy = new ClonedProfileManager(saved)
  edit(copy)
  expect(hasProfileChanged(copy.profile, saved)).toBe(isChange)
})
