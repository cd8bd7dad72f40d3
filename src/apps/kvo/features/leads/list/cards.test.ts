import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { LdmFeatureKey } from '../../../base/constants/entitlements'
import { INITIAL_FILTER_DATA } from '../../../base/constants/leads'
import { idAsText } from '../../../base/contexts/useLocalize'
import type { AppStore } from '../../../stores/AppStore'
import { getDateTime, leadBody, leadEnquirer, leadTags } from './cardTexts'
import { leadCaption, leadBody as oldBody } from './oldCardTexts'
import { belongsToList } from './useNewLeads'

const formatMessage = idAsText
const now = new Date()
const lead = (fields: Partial<LeadRecord>): LeadRecord => ({
  leadId: 'L1',
  createdOn: now.toISOString(),
  updatedOn: now.toISOString(),
  isRead: false,
  isContacted: false,
  leadType: 'AGENT_LISTING',
  ...fields
})
const seller = { leadType: 'AGENT_PROFILE', reasonForContact: 'SELL' }

test.each<[Partial<LeadRecord>, string, string]>([
  [{ listingDetails: { typeCode: 'RENT', localizedTitle: 'The Sail' } }, 'common.rent · The Sail', 'The Sail'],
  [{ listingDetails: { typeCode: 'SALE' } }, 'lead.reasonForContact.buy · -', '-'],
  [seller, 'lead.reasonForContact.sell · Profile', 'Profile'],
  [
    { ...seller, consumerSharedPreferences: { address: '1 Orchard' } },
    'lead.reasonForContact.sell · 1 Orchard',
    '1 Orchard'
  ],
  [{ leadType: 'AGENT_PROFILE', reasonForContact: 'LEASE' }, 'lead.reasonForContact.let · Profile', 'Profile']
])('%j reads "%s"', (fields, body, old) => {
  expect([leadBody(formatMessage, lead(fields)), oldBody(lead(fields))]).toEqual([body, old])
})

test('tags depend on the package, except for sellers', () => {
  const warmAgent = lead({ ...seller, leadInsights: { leadQuality: 'WARM', role: 'AGENT' } })
  expect(leadTags(warmAgent, Object.values(LdmFeatureKey))).toEqual(['WARM', 'Agent', 'Seller'])
  expect(leadTags(warmAgent, [])).toEqual(['Seller'])
  expect(leadTags(lead({ leadInsights: { leadQuality: 'COLD' } }), Object.values(LdmFeatureKey))).toEqual([])
  expect([warmAgent, lead({ leadInsights: { role: 'OTHER' } }), lead({})].map(leadEnquirer)).toEqual([
    'Agent',
    'Not Agent',
    undefined
  ])
})

test('today’s leads have a time, earlier ones a date', () => {
  const old = lead({ updatedOn: '2024-03-05T04:00:00.000Z' })
  expect(getDateTime(lead({}), 'en')).toMatch(/^\d+:\d\d [AP]M$/)
  expect(getDateTime(old, 'en')).toBe('05 Mar')
  expect(leadCaption(formatMessage, old, 'en')).toBe('05 Mar 2024')
})

test.each([
  ['', {}, true],
  ['dana', { 'lead-quality': ['WARM'] }, true],
  ['sam', {}, false],
  ['', { 'lead-quality': ['WARM'] }, false],
  ['', { 'lead-quality': ['HOT'], role: ['CONSUMER'] }, true]
])('with search "%s" and filters %j, a new lead belongs to the list: %s', (searchText, filters, expected) => {
  const leads = { searchOptions: { selectedTitle: searchText }, filters: { ...INITIAL_FILTER_DATA, ...filters } }
  const arrived = lead({ consumerName: 'Dana', leadInsights: { leadQuality: 'HOT', role: 'AGENT' } })
  expect(belongsToList({ leads } as unknown as AppStore, arrived)).toBe(expected)
})
