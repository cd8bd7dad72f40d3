import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import { openTestFlow } from '../../rules/testing/openTestFlow'
import { getRemainingSlots } from './mediaLimits'

test('without a rule from the service, the usual limits apply', () => {
  const store = openTestFlow({ typeCode: 'SALE', property: { typeCode: 'CASTLE' } })
  const { Photo, Video, VirtualTour, FloorPlan } = MediaSection
  expect([Photo, Video, VirtualTour, FloorPlan].map(section => getRemainingSlots(section, store))).toEqual([
    20, 10, 20, 5
  ])
})

test('until the rules are loaded, a listing with many photos still takes more', () => {
  const store = openTestFlow({ typeCode: 'SALE', property: { typeCode: 'CONDO' } })
  expect(getRemainingSlots(MediaSection.Photo, { ...store, validationsData: {} })).toBe(40)
})
