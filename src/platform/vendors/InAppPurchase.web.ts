import type { AppStore } from './AppStorePurchase'

const unavailable = () => Promise.reject(new Error('Browsers have no app store'))

export const InAppPurchase: AppStore = {
  isThere: false,
  requestProducts: async () => [],
  buyProduct: unavailable,
  unfinishedPurchases: async () => [],
  finishPurchase: unavailable
}
