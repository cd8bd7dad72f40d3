import { testWithFaults } from '@sandbox/testing/testWithFaults'
import { act } from './testing/listingActs'

jest.mock('@platform/BuildProfile', () => {
  const actual = jest.requireActual('@platform/BuildProfile')
  actual.BuildProfile.current = actual.BuildProfile.Malaysia
  return actual
})

testWithFaults(
  'bring a past listing back by a repost',
  act(
    ({ activateAdProduct }) => activateAdProduct(),
    ['POST /ads-products/api/v1/listing/repost #1: done, but not answered'],
    'EXP'
  )
)
testWithFaults(
  'deactivate',
  act(
    ({ deactivateListing }) => deactivateListing(),
    ['GET /bff/v1/listings/lsot-affected-listings #1: answered with {}']
  )
)
