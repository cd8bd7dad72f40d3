import { testWithFaults } from '@sandbox/testing/testWithFaults'
import { AUTO_REPOST, AUTO_REPOST_CONFIRM } from '../../../base/constants/screenNames'
import { act, running } from '../testing/autoRepostActs'

const post = (action: string) => `POST /auto-repost/v1/sg/autoRepost/${action} #1` as const

testWithFaults(
  'begin an auto-repost',
  act(AUTO_REPOST_CONFIRM, ['auto-repost-schedule'], [`${post('create')}: answered with {}`])
)
testWithFaults(
  'change an auto-repost',
  act(AUTO_REPOST, ['schedule-cross-cta', 'auto-repost-next'], [`${post('edit')}: done, but not answered`], running())
)
testWithFaults(
  'stop an auto-repost',
  act(AUTO_REPOST_CONFIRM, ['auto-repost-stop'], [`${post('stop')}: done, but not answered`], running())
)
