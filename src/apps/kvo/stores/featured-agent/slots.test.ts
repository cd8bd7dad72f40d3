import { BuildProfile } from '@platform/build/BuildProfile'
import { inMarket } from '@sandbox/testing/inMarket'
import { idAsText } from '../../base/contexts/useLocalize'
import {
  calculateBookingStartDate,
  calculateNextExtensionStartDate,
  getCurrentBooking,
  getExtendEndDateFormatted
} from './bookings'
import { FeaturedAgentTabKeys, NewLaunchesKey } from './keys'
import { getActiveTabData, mapSlotItems, withSlot } from './slotCollections'
import { getSlotName } from './slots'
import { agentListingsIdentifier, getSlotIdentifier, slotIdentifier, typeIdentifier } from './slotTypes'

// Half an hour before midnight in the market.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-06-10T15:30:00Z') }))
afterEach(() => jest.useRealTimers())

const { Condo, Hdb, NewLaunches, CondoDistrict, Mrt, Transit, Others } = FeaturedAgentTabKeys
const slot = { objectId: 'X1' }
const booked = (objectId: string, endDate: string) => ({
  objectId,
  bookings: [{ id: 1, startDate: '2026-06-01', endDate }]
})

test.each<[string, string | undefined, string, object, object | undefined]>([
  [Condo, '', 'CONDO', { propertyId: 'X1' }, { property_id: 'X1' }],
  [Hdb, '', 'HDB', { propertyId: 'X1' }, { hdb_estate: 'X1' }],
  [NewLaunches, NewLaunchesKey.NewLaunchCommBuilding, 'NEW_LAUNCH_COMM', { propertyId: 'X1' }, { property_id: 'X1' }],
  [NewLaunches, undefined, 'NEW_LAUNCH_CONDO', { propertyId: 'X1' }, { property_id: 'X1' }],
  [CondoDistrict, '', 'CDFA', { districtCode: 'X1' }, { district_code: 'X1' }],
  [Mrt, '', 'TRANSIT', { faEntityId: 'X1' }, { mrt_stations: 'X1' }],
  [Others, '', 'OTHER', { typeCode: 'X1' }, { property_id: 'X1' }],
  [Transit, '', 'TRANSIT', { propertyId: 'X1' }, undefined]
])('a slot of %s %s is booked as %s', (tabKey, sectionKey, type, identifier, filter) => {
  expect(typeIdentifier({ tabKey, sectionKey })).toBe(type)
  expect(slotIdentifier(tabKey, slot)).toEqual(identifier)
  expect(getSlotIdentifier(tabKey, slot, sectionKey)?.listingIdentifier).toEqual(filter)
})

test('listings for a slot are limited to the groups in its menu', () => {
  const menus = [{ featuredAgentType: { code: 'CONDO', groupCodes: { N: true, L: true } } }]
  expect(agentListingsIdentifier(Condo, slot, '', menus)).toEqual({ property_id: 'X1', property_type: ['N', 'L'] })
  expect(agentListingsIdentifier(Transit, slot)).toEqual({})
})

test('the agent’s own slots are grouped by type, new launches first', () => {
  const collections = mapSlotItems({
    CONDO: { data: [booked('1', '2026-06-10'), booked('2', '2026-06-09')] },
    TRANSIT: { data: [booked('NS1', '2026-07-01')] },
    HDB: { data: null },
    NEW_LAUNCH: { data: { COMM: { data: [booked('3', '2026-06-09')] }, CONDO: { data: [] } } },
    UNKNOWN: { data: [slot] }
  } as Parameters<typeof mapSlotItems>[0])
  expect(Object.keys(collections)).toHaveLength(14)
  const sections = getActiveTabData(collections).map(({ key, data }) => [key, data[0]!.map(each => each.objectId)])
  expect(sections).toEqual([
    [NewLaunchesKey.NewLaunchCommBuilding, []],
    [Condo, ['1']],
    [Mrt, ['NS1']]
  ])

  const newer = { objectId: '3', noOfAvailableSlots: 0 }
  expect(withSlot(collections, 'NEW_LAUNCH', newer).NEW_LAUNCH[0]).toEqual({ COMM: [newer], CONDO: [] })
  expect(withSlot(collections, 'HDB', newer)).toBe(collections)
})

test('a booking lasts until the end of its last day in the market', () => {
  const bookings = [
    { id: 1, startDate: '2026-05-01', endDate: '2026-06-09' },
    { id: 2, startDate: '2026-06-10', endDate: '2026-06-10' },
    { id: 3, startDate: '2026-06-11', endDate: '2026-07-10' }
  ]
  expect(getCurrentBooking(bookings)?.id).toBe(2)
  expect(getCurrentBooking(bookings.slice(0, 1))).toBeUndefined()
  expect(calculateNextExtensionStartDate({ bookings })).toEqual(new Date(2026, 6, 11))
  expect(calculateNextExtensionStartDate({ bookings: [] })).toBeUndefined()
  // Includes the extension that is paid for.
  expect(getExtendEndDateFormatted({ bookings })).toBe('10 Jul 2026')
  jest.setSystemTime(new Date('2026-06-10T16:30:00Z'))
  expect(getCurrentBooking(bookings)?.id).toBe(3)
})

test.each([
  [undefined, 11],
  ['2026-06-10', 11],
  ['2026-06-13', 13]
])('a slot that is free from %s is never booked for a day that has passed in the market', (available, day) => {
  jest.setSystemTime(new Date('2026-06-10T20:00:00Z'))
  expect(calculateBookingStartDate(available)).toEqual(new Date(2026, 5, day))
})

test('a slot has the best available name', () => {
  const formatMessage = idAsText
  expect([
    getSlotName({ objectId: 'LUX', faName: 'Luxury' }, formatMessage),
    getSlotName({ objectId: 'LUX', faName: 'Luxury' }),
    getSlotName({ objectId: '7', estateName: 'Bishan' }, formatMessage),
    getSlotName({})
  ]).toEqual(['featured_agent.type.luxury', 'Luxury', 'Bishan', ''])
})

test('Thailand has no slots; elsewhere, feature flags can exclude durations', () => {
  const tabsOf = (market: BuildProfile) => {
    const load = () => require('./bookingTabs') as typeof import('./bookingTabs')
    const { getDurationTabs, getTabDuration } = inMarket(market, load)
    return getDurationTabs({ shouldExclude90: true })?.map(({ tabKey }) => getTabDuration(tabKey))
  }
  expect([tabsOf(BuildProfile.Thailand), tabsOf(BuildProfile.Malaysia)]).toEqual([undefined, [180, 30]])
})
