import { testWithFaults } from '@sandbox/testing/testWithFaults'
import { post, save } from './testing/olderEditor'

jest.mock('@platform/build/BuildProfile', () => {
  const actual = jest.requireActual('@platform/build/BuildProfile')
  actual.BuildProfile.current = actual.BuildProfile.Malaysia
  return actual
})

testWithFaults('save with a copy on Sembrio', save([], true))
testWithFaults(
  'post a draft with a boost, also on Sembrio',
  post(
    { status: 'DRAFT' },
    [
      'mutation sboCrossListing_syncCrossListingFromKVO #1: refused with 503',
      'POST /ads-products/api/v1/listing/activate #1: late by 40 s'
    ],
    ['summary-boost-v2', 'publish-on-sbo']
  )
)
testWithFaults('repost with a copy on Sembrio', post({ status: 'ACT', isCopied: true }, []))
