import { testWithFaults } from '@sandbox/testing/testWithFaults'
import { AUTO_REPOST, AUTO_REPOST_CONFIRM } from '../../../base/constants/screenNames'
import { running, scenario } from '../testing/autoRepostScenarios'

const post = (action: string) => `POST /auto-repost/v1/sg/autoRepost/${action} #1` as const

testWithFaults(
  'start an auto-repost',
  scenario(AUTO_REPOST_CONFIRM, ['auto-repost-schedule'], [`${post('create')}: answered with {}`])
)
testWithFaults(
  'change an auto-repost',
  scenario(
    AUTO_REPOST,
    ['schedule-cross-cta', 'auto-repost-next'],
    [`${post('edit')}: done, but not answered`],
    running()
  )
)
testWithFaults(
  'stop an auto-repost',
  scenario(AUTO_REPOST_CONFIRM, ['auto-repost-stop'], [`${post('stop')}: done, but not answered`], running())
)
