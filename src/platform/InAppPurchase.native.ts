import type { Purchase } from 'expo-iap'
import { Platform } from 'react-native'
import type { AppStore, AppStorePurchase } from './AppStorePurchase'

const isApple = Platform.OS === 'ios'
let connection: Promise<unknown> | undefined

/** The store's own script is loaded, and connected, when somebody needs it. */
async function connect() {
  const store = await import('expo-iap')
  // Google's store may drop the connection at any time, and tells nobody.
  if (!isApple) connection = undefined
  connection ??= store.initConnection()
  try {
    await connection
  } catch (error) {
    connection = undefined
    throw error
  }
  return store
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
    // The store also names what is still open, be it another agent's.
    const isOwn = (purchase: Purchase) => {
      const bought = toPurchase(purchase)
      return bought.productId === productId && (!bought.buyer || bought.buyer === buyer)
    }
    const paid = (purchase: Purchase) => (purchase.purchaseState === 'purchased' ? toPurchase(purchase) : undefined)
    let stop = () => {}
    const outcome = new Promise<AppStorePurchase | undefined>((resolve, reject) => {
      const updates = store.purchaseUpdatedListener(purchase => isOwn(purchase) && resolve(paid(purchase)))
      const errors = store.purchaseErrorListener(reject)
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
      const answered = store.requestPurchase({ type: 'in-app', request }).then(answer => {
        const named = [answer ?? []].flat()
        const own = named.find(isOwn)
        if (own) return paid(own)
        // It sells no second one until that is finished, and would never tell an outcome.
        if (named.length > 0) throw new Error('A purchase of another agent is still open')
        return outcome
      })
      return await Promise.race([outcome, answered])
    } catch (error) {
      // Called off, or waiting for the money or for a parent's consent.
      const { UserCancelled, DeferredPayment, Pending } = store.ErrorCode
      const { code } = error as { code?: unknown }
      if ([UserCancelled, DeferredPayment, Pending].some(each => each === code)) return undefined
      throw error
    } finally {
      stop()
    }
  },

  async unfinishedPurchases() {
    const store = await connect()
    // Apple names what can be used up only among the transactions that are still open.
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
