/*
 * Imitates the purchase module of both platforms. A purchase goes into `open`, is announced by an
 * event, and stays pending until the app finishes or consumes it by its token. The caller owns
 * `open`, so a module created after a restart still reports what was left unfinished.
 */
import type { Platform } from '../builds'
import type { Engine, Globals } from '../Engine'
import { EventEmitter } from './expoClasses'

/**
 * The phone's app store. It has every product, and the agent pays at once. `open` has the purchases that are paid, but
 * not yet delivered. They outlive restarts of the app.
 */
export function appStore(engine: Engine, platform: Platform, open: Map<string, Globals>): Globals {
  const isIos = platform === 'ios'
  const events = new EventEmitter()
  const pending = async () => engine.copy([...open.values()])
  const finish = async (token: string) => void open.delete(token)
  const offer = (id: string) => ({ id, platform, type: 'in-app', displayPrice: '$98.00' })

  return {
    addListener: (name: string, listener: (event: unknown) => void) => events.addListener(name, engine.guard(listener)),
    initConnection: async () => true,
    endConnection: async () => true,
    // On iOS the first argument holds the ids in `skus`, while on Android the second argument is
    // the list itself.
    fetchProducts: async (...[first, second]: Globals[]) => engine.copy((isIos ? first!.skus : second).map(offer)),
    async requestPurchase({ request, skus, obfuscatedAccountId }: Globals) {
      const id = `order-${Date.now()}`
      const purchase = {
        ...{ id, platform, purchaseToken: `receipt of ${id}`, purchaseState: 'purchased', transactionDate: Date.now() },
        ...{ quantity: 1, isAutoRenewing: false, productId: isIos ? request.apple.sku : skus[0] },
        ...(isIos
          ? { store: 'apple', transactionId: id, appAccountToken: request.apple.appAccountToken }
          : { store: 'google', obfuscatedAccountIdAndroid: obfuscatedAccountId })
      }
      // Stored before the event, so that a listener which finishes the purchase right away finds
      // it here. The timer delays the event until the request's own result is on its way.
      open.set(purchase.purchaseToken, purchase)
      setTimeout(() => events.emit('purchase-updated', engine.copy(purchase)))
      // The result differs by platform too: a single purchase on iOS, a list on Android.
      return engine.copy(isIos ? purchase : [purchase])
    },
    getPendingTransactionsIOS: pending,
    getAvailableItems: pending,
    // Takes the whole purchase, whereas `consumePurchaseAndroid` gets just the token. Both delete
    // the same entry, and a token that is already gone does no harm.
    finishTransaction: ({ purchaseToken }: Globals) => finish(purchaseToken),
    consumePurchaseAndroid: finish
  }
}
