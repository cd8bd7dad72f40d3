import { InAppPurchase } from './InAppPurchase.native'

let mockTell = (_: object) => {}
jest.mock('expo-iap', () => ({
  ErrorCode: {},
  initConnection: async () => true,
  purchaseErrorListener: () => ({ remove: () => {} }),
  purchaseUpdatedListener: (listener: typeof mockTell) => {
    mockTell = listener
    return { remove: () => {} }
  },
  requestPurchase: async () => {
    const paid = { productId: 'pack', purchaseState: 'purchased', purchaseToken: 'receipt', store: 'apple' }
    mockTell({ ...paid, id: '1', appAccountToken: 'FIRST-AGENT' })
    mockTell({ ...paid, id: '2', appAccountToken: 'SECOND-AGENT' })
  }
}))

test('a pack that another agent has left open is not taken for the one that is bought now', async () => {
  expect(await InAppPurchase.buyProduct('pack', 'second-agent')).toMatchObject({ id: '2', buyer: 'second-agent' })
})
