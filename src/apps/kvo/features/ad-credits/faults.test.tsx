import type { AppStorePurchase } from '@platform/vendors/AppStorePurchase'
import type { Sandbox } from '@sandbox/createSandbox'
import { openKelvaroApp } from '@sandbox/testing/openKelvaroApp'
import { testWithFaults } from '@sandbox/testing/testWithFaults'
import { cleanupAsync, screen } from '@testing-library/react-native'
import { BUY_AD_CREDITS } from '../../base/constants/screenNames'
import { BuyAdCreditsScreen } from './BuyAdCreditsScreen'

/** Packs that the app store has sold, and those that are still open there. */
const mockSold: AppStorePurchase[] = []
const mockOpen = new Set<AppStorePurchase>()
jest.mock('@platform/vendors/InAppPurchase', () => ({
  InAppPurchase: {
    isThere: true,
    requestProducts: async () => [],
    buyProduct: async (productId: string, buyer: string) => {
      const purchase: AppStorePurchase = {
        id: `t-${mockSold.length}`,
        productId,
        buyer,
        receipt: 'paid',
        store: 'apple'
      }
      mockSold.push(purchase)
      mockOpen.add(purchase)
      return purchase
    },
    unfinishedPurchases: async () => [...mockOpen],
    finishPurchase: async (purchase: AppStorePurchase) => mockOpen.delete(purchase)
  }
}))

const begin = (sandbox: Sandbox) => {
  mockSold.length = 0
  mockOpen.clear()
  return openKelvaroApp(sandbox, { screens: { [BUY_AD_CREDITS]: { component: BuyAdCreditsScreen } } })
}

testWithFaults<Awaited<ReturnType<typeof begin>>>('buy a pack of credits', {
  begin,
  async take({ walk, driver }) {
    await walk(BUY_AD_CREDITS, () => ({}), ['ad-credit-buy', 'ad-credit-check-order'].slice(0, 1 + mockSold.length))
    const notice = await driver.waitFor(
      () => screen.queryByText(/bought$|order_processing$|error\.title$/)?.props.children
    )
    return notice.endsWith('bought') || (notice.endsWith('processing') ? undefined : false)
  },
  stored: ({ agent }) => ({ credits: agent.credits, sold: mockSold.length, open: mockOpen.size }),
  end: cleanupAsync,
  usually: [
    'GET /bff/v1/ad-credits/catalogue #1: answered with {}',
    'POST /bff/v1/ad-credits/orders #1: done, but not answered'
  ]
})
