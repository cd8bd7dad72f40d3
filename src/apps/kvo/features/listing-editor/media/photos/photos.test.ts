import { idAsText } from '../../../../base/contexts/useLocalize'
import { getCurrentlyUploaded } from '../displayedMedia'
import { filterOurLibraryFloorPlan } from '../filterOurLibraryFloorPlan'
import { getBlacklistPositions } from './getBlacklistPositions'
import { getSuspendedReason } from './suspension'

const photos = (...statuses: string[]) => statuses.map((statusCode, index) => ({ id: index + 1, statusCode }))

test('a suspended photo can’t become the cover, not even when the cover is moved', () => {
  const rules = getBlacklistPositions(photos('ACT', 'SUSP', 'SUSP', 'ACT', 'SUSP'))
  const forbidden = (isForward: boolean, from?: number) => rules.map(rule => rule?.(isForward, from))
  expect(forbidden(false, 4)).toEqual([undefined, [0], [0], undefined, [0]])
  expect(forbidden(true, 0)).toEqual([undefined, [0], [0, 1], undefined, [0]])
})

const formatMessage = idAsText
test.each([
  ['after a review', '2026-01-01', [1], 'media_suspension_phone'],
  ['before a review', null, [1], 'suspended_photo.seems_phone'],
  ['for two reasons', null, [1, 2], 'suspended_photo.seems_phone_and_watermark'],
  ['for reasons without a common text', '2026-01-01', [2, 7], 'suspended_photo.seems_watermark'],
  ['for an unknown reason', null, [7], 'suspended_photo.default_reason']
])('a photo suspended %s shows the right reason', (_, moderatedAt, ids, text) => {
  const reasons = ids.map(reasonId => ({ reasonId }))
  expect(getSuspendedReason(formatMessage, { moderatedAt, reasons })).toBe(text)
})

test.each([
  [{ bed: 2 }, { bedrooms: 2, bathrooms: 1 }, true],
  [{ bath: 1 }, { bedrooms: 2, bathrooms: 2 }, false],
  [{ bed: 2, bath: 1 }, { bedrooms: 2, bathrooms: 2 }, false],
  [{ bed: 2, bath: 2 }, { bedrooms: '2', bathrooms: 2 }, true],
  [{ bed: 2, bath: 1 }, {}, true],
  [{}, { bedrooms: 2 }, true]
])('a floor plan with %j fits a listing with %j: %s', (plan, rooms, isOffered) => {
  const sizes = Object.fromEntries(Object.entries(rooms).map(([name, value]) => [name, { value }]))
  expect(filterOurLibraryFloorPlan({ sizes }, new Map([[1, { id: 1, ...plan }]])).size).toBe(isOffered ? 1 : 0)
})

test('uploads in progress count towards the limit, library photos don’t', () => {
  expect(getCurrentlyUploaded([...photos('ACT', 'CONF', 'SUSP', 'ACT'), { id: 'file:///a.jpg' }], [{ id: 4 }])).toBe(3)
})
