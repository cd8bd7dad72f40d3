import { type AppStoreProduct, type AppStorePurchase } from '@platform/AppStorePurchase'
import { InAppPurchase as store } from '@platform/InAppPurchase'

/** The phone's store, which sells credit packs. Browsers have none. */
export const InAppPurchase = {
  /** The packs of these identifiers that the store sells. It only sells what it was asked for before. */
  async requestProducts(identifiers: readonly string[]): Promise<AppStoreProduct[]> {
    return (await Promise.all(identifiers.map(store.requestProducts))).flat()
  },

  /** `buyer` is a UUID for the agent who pays. Gives nothing when the agent has called it off. */
  buyProduct: (identifier: string, buyer: string): Promise<AppStorePurchase | undefined> =>
    store.buyProduct(identifier, buyer)
}
