/** What an app store has sold, and what is left to do for it. */
export interface AppStorePurchase {
  /** The store's own. */
  id: string
  productId: string
  /** Proves the purchase to the back end. */
  receipt: string
  /** As `buyProduct` was told. */
  buyer: string | undefined
  store: 'apple' | 'google'
}

export interface AppStoreProduct {
  id: string
  /** With its currency, as the store writes it. */
  price: string
}

export interface AppStore {
  /** Browsers have none. */
  isThere: boolean
  /** The products of this name that the store sells. It only sells what it was asked for before. */
  requestProducts(productId: string): Promise<AppStoreProduct[]>
  /**
   * Has the store sell a product. `buyer` is a UUID for the agent who pays; the store keeps it with the purchase. Gives
   * nothing when the agent has called it off, or when the store itself waits for the money.
   */
  buyProduct(productId: string, buyer: string): Promise<AppStorePurchase | undefined>
  /** What was paid and not finished, also by other agents and before the app has started. */
  unfinishedPurchases(): Promise<AppStorePurchase[]>
  /** Closes a purchase. Only now it can be made again, and is not named any more. */
  finishPurchase(purchase: AppStorePurchase): Promise<void>
}
