import { initializeI18n } from '@core/translations/i18n'
import { prepareProtectedStores } from '@platform/storage/protectedStore'
import { render, screen } from '@testing-library/react-native'
import type { Glyph } from '@vimble/icon/Glyph'
import { StarFavoriteAwardFill } from '@vimble/icons/StarFavoriteAwardFill'
import { StarFavoriteAwardOutline } from '@vimble/icons/StarFavoriteAwardOutline'
import { persistAgentFeedback, readFeedbackState } from './agentFeedback'
import { FeedbackType } from './FeedbackType'
import { Rating } from './Rating'

const day = 86_400_000

describe('the feedback question', () => {
  beforeAll(prepareProtectedStores)
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 10) }))
  afterEach(() => jest.useRealTimers())

  const answered = { isVisible: true, selectedFeedback: FeedbackType.Dislike }
  test.each([
    ['shows the answer for a day', day - 1, answered],
    ['shows the answer when the clock was set back', -day, answered],
    ['is hidden after a day', day, { isVisible: false }],
    ['is still hidden before ten days have passed', 10 * day - 1, { isVisible: false }],
    ['is shown again after ten days', 10 * day, { isVisible: true }]
  ])('%s', (_, elapsed, state) => {
    expect(persistAgentFeedback('1', FeedbackType.Dislike)).toBe(true)
    jest.setSystemTime(Date.now() + elapsed)
    expect(readFeedbackState('1')).toEqual(state)
    expect(readFeedbackState('2')).toEqual({ isVisible: true })
  })
})

test.each([
  [4.5, 5, [5, 0]],
  [4.4, 5, [4, 1]],
  [5, 3, [3, 0]],
  [undefined, 5, [0, 0]]
])('a rating of %s out of %i stars', async (value, max, [filled, empty]) => {
  await initializeI18n('en-SG')
  render(<Rating value={value} max={max} />)
  const count = (star: Glyph) => screen.UNSAFE_queryAllByType(star).length
  expect([count(StarFavoriteAwardFill), count(StarFavoriteAwardOutline)]).toEqual([filled, empty])
})
