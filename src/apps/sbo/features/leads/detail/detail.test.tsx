import { renderHook } from '@testing-library/react-native'
import { openURL } from 'expo-linking'
import type { PropsWithChildren } from 'react'
import { addTexts } from '../../../base/texts/translate'
import type { Enquirer } from '../../../stores/leads/Lead'
import { UserProvider } from '../../../stores/user/useUser'
import { contactWays } from './contactWays'
import { texts } from './texts'
import { useLeadsMarketplace } from './useLeadsMarketplace'

jest.mock('expo-linking', () => ({ openURL: jest.fn() }))

beforeAll(() => addTexts(texts))

test.each<[Enquirer, string[]]>([
  [
    { name: 'Mei', mobile: '012-345 6789', email: 'mei@example.com', whatsappUsername: 'mei' },
    ['tel:012-3456789', expect.stringMatching(/\/60123456789\?text=Hello/), 'mailto:mei@example.com']
  ],
  [{ whatsappUsername: 'mei' }, [expect.stringMatching(/^whatsapp:.*text=Hello!%20.*&username=mei$/)]],
  [{ name: 'Mei', mobile: null, email: '' }, []]
])('%j can be contacted by the details given', async (enquirer, addresses) => {
  jest.mocked(openURL).mockClear()
  const { call, whatsapp, email } = contactWays({ id: '1', enquirer })
  for (const way of [call, whatsapp, email]) await way?.()
  expect(jest.mocked(openURL).mock.calls.flat()).toEqual(addresses)
})

test.each([
  [false, true, 'kvo', ['sbo']],
  [true, true, null, ['kvo', 'sbo']],
  [true, false, 'KVO', ['kvo']],
  [true, null, null, ['sbo']]
])('with shared leads %s, on both %s, from %s: %j', (isUnifiedLDMAppEnabled, isOnBoth, marketplace, expected) => {
  const wrapper = ({ children }: PropsWithChildren) => (
    <UserProvider initial={{ id: 1, featureToggle: { isUnifiedLDMAppEnabled } }}>{children}</UserProvider>
  )
  const { result } = renderHook(() => useLeadsMarketplace(isOnBoth, marketplace), { wrapper })
  expect(result.current).toEqual(expected)
})
