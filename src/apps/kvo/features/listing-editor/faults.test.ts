import { testWithFaults } from '@sandbox/testing/testWithFaults'
import { post, save } from './testing/olderEditor'

testWithFaults('save', save(['GET /sf2/v1/listings/N #2: answered with {}']))
testWithFaults(
  'post a draft with a boost and a spotlight',
  post(
    { status: 'DRAFT' },
    ['GET /bff/v1/products #1: answered with {}'],
    ['summary-boost-v2', 'summary-ranked-spotlight']
  )
)
testWithFaults('repost', post({ status: 'ACT' }, []))
