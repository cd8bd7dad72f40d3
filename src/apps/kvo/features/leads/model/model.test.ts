import type { LeadRecord } from '@service/lead-management/LeadRecord'
import { INITIAL_FILTER_DATA } from '../../../base/constants/leads'
import { idAsText } from '../../../base/contexts/useLocalize'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { formatMessageOf } from '../../../base/localization/messages'
import { choice } from '../../../base/texts/en/choice'
import { en } from '../texts/en'
import { getStartDate } from './downloads'
import { setQuickFilterState, totalFilterCount } from './filterHelpers'
import { getLeadTitle } from './getLeadTitle'
import { getBedsBathInsight, getNoOfRecentlyContactedInsight } from './insights'
import { checkIfLeadMatchesFilter } from './matching'
import { findAndUpdateLeadItem, mergeDataWithSections } from './sections'
import { getSharedPreferenceAttributes } from './sharedPreferences'
import { getCoBrokeWhatsappTemple, getWhatsAppTemplateMessage } from './whatsappMessage'

const formatMessage = formatMessageOf({ ...choice, ...en } as never)
const ids = idAsText

const lead = (leadId: string, more: Partial<LeadRecord> = {}): LeadRecord => ({
  leadId,
  createdOn: '2026-06-01T02:00:00Z',
  updatedOn: '2026-06-01T02:00:00Z',
  isRead: false,
  isContacted: false,
  leadType: 'AGENT_LISTING',
  ...more
})

describe('lead sections', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 5, 15, 9) }))
  afterEach(() => jest.useRealTimers())
  const at = (day: number, hour: number) => new Date(2026, 5, day, hour).toISOString()

  test('group leads by day, newest first, and keep loaded ones', () => {
    const loaded = mergeDataWithSections(
      [],
      [lead('a', { updatedOn: at(15, 1) }), lead('b', { updatedOn: at(14, 23) })],
      ids
    )
    const more = [lead('a', { isRead: true }), lead('c', { updatedOn: at(15, 8) }), lead('d', { updatedOn: at(7, 8) })]
    expect(
      mergeDataWithSections(loaded, more, ids).map(({ title, data }) => [title, data.map(each => each.leadId)])
    ).toEqual([
      ['lead.section.today', ['c', 'a']],
      ['lead.section.yesterday', ['b']],
      ['lead.section.last_thirty_days', ['d']]
    ])
    expect(mergeDataWithSections(loaded, more, ids)[0]!.data[1]!.isRead).toBe(false)
  })

  test('update only one lead, unset nothing, and can remove its last label', () => {
    const label = { labelId: '1', name: 'Ready', type: 'primary', backgroundColor: 'red' } as const
    const loaded = mergeDataWithSections([], [lead('a', { isContacted: true, labels: [label] }), lead('b')], ids)
    const [section] = findAndUpdateLeadItem('a', loaded, false, true, [])!
    expect(section!.data[0]).toMatchObject({ isContacted: true, isRead: true, labels: [] })
    expect(section!.data[1]).toBe(loaded[0]!.data[1])
    expect(findAndUpdateLeadItem('x', loaded, true)).toBeUndefined()
  })
})

test.each([
  [{ consumerEmail: 'a@example.com', consumerMobile: '+6581234567' }, 'a@example.com'],
  [{ consumerMobile: '+6581234567', whatsappUsername: 'dana' }, '+65 8123 4567'],
  [{ consumerMobile: '81234567' }, '+65 8123 4567'],
  [{ consumerMobile: 'withheld' }, 'withheld'],
  [{ whatsappUsername: 'dana' }, 'dana'],
  [{}, undefined]
])('%j is called %s', (enquirer, title) => expect(getLeadTitle(enquirer)).toBe(title))

test('a new lead matches if it fits one filter category', () => {
  const fromAgent = lead('a', {
    leadInsights: { role: 'AGENT', leadQuality: 'OLD' },
    listingDetails: { statusCode: 'EXP' }
  })
  const matches = (filters: object) => checkIfLeadMatchesFilter(fromAgent, { ...INITIAL_FILTER_DATA, ...filters })
  expect(matches({ role: ['AGENT'], 'lead-type': ['ACTIVE'] })).toBe(true)
  expect(matches({ 'lead-quality': ['COLD,NEW,OLD'] })).toBe(true)
  expect(matches({ 'lead-type': ['ACTIVE'] })).toBe(false)
  expect(matches({})).toBe(false)
})

test('"all leads" doesn’t count as a filter, nor activate the unread chip', () => {
  const filters = { ...INITIAL_FILTER_DATA, status: ['READ,NEW'], role: ['AGENT'] }
  expect(totalFilterCount(filters)).toBe(1)
  expect(totalFilterCount({ status: ['NEW'] })).toBe(1)
  expect(setQuickFilterState({ key: 'status', value: 'NEW', filters })).toBe(false)
  expect(setQuickFilterState({ key: 'status', value: 'NEW', filters: { status: ['NEW'] } })).toBe(true)
})

test('insights handle more than nine rooms and ten agents', () => {
  const rooms = (prefConfig1: string) => getBedsBathInsight({ prefConfig1 }, formatMessage).description
  expect([rooms('12 - 3'), rooms('2')]).toEqual(['12 bed, 3 bath', '2 bed, 0 bath'])
  const agents = (recentAgentContacts?: number) =>
    getNoOfRecentlyContactedInsight({ recentAgentContacts }, formatMessage, localeSingularOrMultiple).description
  expect([agents(), agents(1), agents(10), agents(11)]).toEqual([
    '0 agents',
    '1 agent',
    '10 agents',
    'More than 10 agents'
  ])
})

describe('a message to an enquirer', () => {
  const agent = { fullName: 'Grace Tan', agentId: 7, userId: 31 }
  const write = (more: Partial<LeadRecord>, writer: typeof agent | { fullName?: string } | undefined = agent) =>
    decodeURIComponent(getWhatsAppTemplateMessage(formatMessage, writer, lead('a', more), 'Production', 'en', ['kvo']))

  const flat = { listingId: 5, listingDetails: { localizedTitle: 'The Sail', typeCode: 'SALE' } }

  test('has the agent’s name in one language, and the time in the market’s time zone', () => {
    const writer = { fullName: '<en>Grace Tan</en><th>เกรซ</th>' }
    const message = write({ ...flat, updatedOn: '2026-06-01T18:30:00Z' }, writer)
    expect(message).toMatch(/^Hi, this is Grace Tan\. On 02 Jun 2026 at 2:30 AM you asked about “The Sail” for sale/)
  })

  test.each([{}, { isCoBrokeLead: true }, { listingId: 5 }, { ...flat, listingId: undefined }])(
    'doesn’t mention a listing that is gone: %j',
    more => expect(write(more)).toBe('Hi, thank you for your message of 01 Jun 2026. How can I help you?')
  )

  test('names the listing, and links to it', () => {
    const message = write({ listingId: 5, listingDetails: { localizedTitle: 'The 3 & 4', typeCode: 'RENT' } })
    expect(message).toContain('Grace Tan')
    expect(message).toMatch(/“The 3 & 4” for rent: http\S+\/listing\/5 /)
  })

  test('names the intent of an enquirer from the profile, unless it is “other”', () => {
    const message = write({ leadType: 'AGENT_PROFILE', reasonForContact: 'SELL' })
    expect(message).toContain('selling your home')
    expect(message).toMatch(/\/agent\/31\b/)
    expect(write({ leadType: 'AGENT_PROFILE', reasonForContact: 'OTHER' })).toContain('How can I help you?')
  })

  test('leaves out a missing agent’s name, and is empty without an agent', () => {
    expect(write(flat, {})).toMatch(/^Hi, on 01 Jun 2026/)
    expect(getWhatsAppTemplateMessage(formatMessage, undefined, lead('a'))).toBe('')
    expect(getCoBrokeWhatsappTemple(formatMessage, '', '', '', undefined)).toBe('')
  })
})

test('formats shared preferences by their type', () => {
  const shared = {
    budget: 1200000,
    moveInDate: '2026-07-01',
    pets: false,
    leaseTerm: 24,
    PropertyAge: 1,
    propertySize: 1100
  }
  const read = (key: Parameters<typeof getSharedPreferenceAttributes>[0]) =>
    getSharedPreferenceAttributes(key, shared, formatMessage)?.description
  expect(read('MoveInDate')).toBe('01 Jul 2026')
  expect([read('Budget')?.endsWith(' 1,200,000'), read('Pets'), read('LeaseTerm')]).toEqual([true, 'No', '24 months'])
  expect([read('PropertyAge'), read('PropertySize')]).toEqual(['1 year', '1,100 sqft'])
  expect(read('Message')).toBeUndefined()
})

test('an export period begins at midnight', () => {
  const start = new Date(getStartDate('7'))
  expect([start.getHours(), start.getMinutes()]).toEqual([0, 0])
})
