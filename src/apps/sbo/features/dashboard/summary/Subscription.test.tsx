import { render, screen } from '@testing-library/react-native'
import dayjs from 'dayjs'
import { init } from '../../../base/texts/init'
import { addTexts } from '../../../base/texts/translate'
import type { UserRecord } from '../../../base/user/UserRecord'
import { loadIcons } from '../../../kit/icons/Icon'
import type { CreditType } from '../../../stores/credits/Inventory'
import { UserProvider } from '../../../stores/user/useUser'
import { formatDate } from '../../subscription/offers'
import { texts as subscriptionTexts } from '../../subscription/texts'
import { texts } from '../texts'
import { Subscription } from './Subscription'

const today = dayjs()
const dateIn = (days: number) => today.add(days, 'day').toISOString()

beforeAll(async () => {
  await Promise.all([init(), loadIcons()])
  addTexts({ ...subscriptionTexts, ...texts })
})

test.each([
  [true, 3, [20, 30]],
  [true, 0, [30]],
  [false, 3, [10, 20]]
])('the next two packages; with universal credits (%s), no empty one (%s)', (isUAPEnabled, adCredits, days) => {
  const item = (type: CreditType, left: Record<number, number>) => ({
    type,
    statusBreakdown: { available: Object.entries(left).map(([day, total]) => ({ expiryDate: dateIn(+day), total })) }
  })
  const provisioned = [
    item('listing', { 10: 0 }),
    item('adcredit', { 10: 0, 20: adCredits }),
    item('universalcredit', { 30: 5 })
  ]
  const user = { id: 1, featureToggle: { isUnifiedAdProductAppEnabled: isUAPEnabled } } as UserRecord
  render(
    <UserProvider initial={user}>
      <Subscription inventory={[{ provisionedBy: [{ provisioned }] }]} />
    </UserProvider>
  )
  const shown = screen.getAllByText(/^Until /).map(({ children }) => children.join(''))
  expect(shown).toEqual(days.map(day => `Until ${formatDate(dateIn(day))}`))
})
