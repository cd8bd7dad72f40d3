import { type AppStoreProduct, type AppStorePurchase } from '@platform/vendors/AppStorePurchase'
import { InAppPurchase as store } from '@platform/vendors/InAppPurchase'

/** The phone's app store, which sells credit packs. Not available in browsers. */
export const InAppPurchase = {
  isThere: store.isThere,

  /** Loads the products for these IDs. Required before `buyProduct`. */
  async requestProducts(identifiers: readonly string[]): Promise<AppStoreProduct[]> {
    return (await Promise.all(identifiers.map(store.requestProducts))).flat()
  },

  /** Buys a product. `buyer` is the paying agent's UUID. Resolves to undefined if the agent cancels. */
  buyProduct: (identifier: string, buyer: string): Promise<AppStorePurchase | undefined> =>
    store.buyProduct(identifier, buyer)
}
