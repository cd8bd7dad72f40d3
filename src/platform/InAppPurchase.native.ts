import type { Purchase } from 'expo-iap'
import { Platform } from 'react-native'
import type { AppStore, AppStorePurchase } from './AppStorePurchase'

let connection: Promise<typeof import('expo-iap')> | undefined

/** The store's own script is loaded, and connected, when somebody needs it. */
function connect() {
  connection ??= import('expo-iap').then(async store => {
    await store.initConnection()
    return store
  })
  connection.catch(() => {
    connection = undefined
  })
  return connection
}

const purchases = new Map<string, Purchase>()

function toPurchase(purchase: Purchase): AppStorePurchase {
  const { id, productId, purchaseToken } = purchase
  const buyer = 'appAccountToken' in purchase ? purchase.appAccountToken : undefined
  const googleBuyer = 'obfuscatedAccountIdAndroid' in purchase ? purchase.obfuscatedAccountIdAndroid : undefined
  purchases.set(id, purchase)
  return {
    id,
    productId,
    receipt: purchaseToken ?? '',
    buyer: (buyer ?? googleBuyer)?.toLowerCase(),
    store: purchase.store === 'apple' ? 'apple' : 'google'
  }
}

export const InAppPurchase: AppStore = {
  isThere: true,

  async requestProducts(productId) {
    const store = await connect()
    const products = (await store.fetchProducts({ skus: [productId], type: 'in-app' })) ?? []
    return products.map(({ id, displayPrice }) => ({ id, price: displayPrice }))
  },

  async buyProduct(productId, buyer) {
    const store = await connect()
    let stop = () => {}
    const outcome = new Promise<AppStorePurchase | undefined>((resolve, reject) => {
      const updates = store.purchaseUpdatedListener(purchase => {
        const bought = toPurchase(purchase)
        // The store also names what is still open, be it another agent's.
        if (bought.productId !== productId || (bought.buyer && bought.buyer !== buyer)) return
        resolve(purchase.purchaseState === 'purchased' ? bought : undefined)
      })
      const errors = store.purchaseErrorListener(error => {
        const isOpen = [store.ErrorCode.UserCancelled, store.ErrorCode.DeferredPayment, store.ErrorCode.Pending]
        if (isOpen.some(code => code === error.code)) resolve(undefined)
        else reject(error)
      })
      stop = () => {
        updates.remove()
        errors.remove()
      }
    })
    try {
      const request = {
        apple: { sku: productId, appAccountToken: buyer },
        google: { skus: [productId], obfuscatedAccountId: buyer }
      }
      const refused = store.requestPurchase({ type: 'in-app', request }).then(() => outcome)
      return await Promise.race([outcome, refused])
    } finally {
      stop()
    }
  },

  async unfinishedPurchases() {
    const store = await connect()
    // Apple names what can be used up only among the transactions that are still open.
    const isApple = Platform.OS === 'ios'
    const found: Purchase[] = await (isApple ? store.getPendingTransactionsIOS() : store.getAvailablePurchases())
    return found.filter(({ purchaseState }) => purchaseState === 'purchased').map(toPurchase)
  },

  async finishPurchase({ id }) {
    const store = await connect()
    const purchase = purchases.get(id)
    if (purchase) await store.finishTransaction({ purchase, isConsumable: true })
    purchases.delete(id)
  }
}
