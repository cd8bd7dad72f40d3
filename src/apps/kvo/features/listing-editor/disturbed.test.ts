import { disturbed } from '@sandbox/testing/disturbed'
import { post, save } from './testing/olderEditor'

disturbed('save', save(['GET /sf2/v1/listings/N #2: answered with {}']))
disturbed(
  'post a draft with a boost and a spotlight',
  post(
    { status: 'DRAFT' },
    ['GET /bff/v1/products #1: answered with {}'],
    ['summary-boost-v2', 'summary-ranked-spotlight']
  )
)
disturbed('repost', post({ status: 'ACT' }, []))
