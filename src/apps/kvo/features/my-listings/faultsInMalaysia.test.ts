import { testWithFaults } from '@sandbox/testing/testWithFaults'
import { scenario } from './testing/listingScenarios'

jest.mock('@platform/build/BuildProfile', () => {
  const actual = jest.requireActual('@platform/build/BuildProfile')
  actual.BuildProfile.current = actual.BuildProfile.Malaysia
  return actual
})

testWithFaults(
  'reactivate a past listing by a repost',
  scenario(
    ({ activateAdProduct }) => activateAdProduct(),
    ['POST /ads-products/api/v1/listing/repost #1: done, but not answered'],
    'EXP'
  )
)
testWithFaults(
  'deactivate',
  scenario(
    ({ deactivateListing }) => deactivateListing(),
    ['GET /bff/v1/listings/lsot-affected-listings #1: answered with {}']
  )
)
