import { FailedRequest } from '@core/network/errors'
import { isDefinitiveFailure } from '@core/network/isDefinitiveFailure'
import type { AppStorePurchase } from '@platform/AppStorePurchase'
import { InAppPurchase } from '@platform/InAppPurchase'
import { makeAutoObservable, runInAction } from 'mobx'
import { bffUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { logFailure } from '../../base/logging/logFailure'
import { NetworkService } from '../../base/network/NetworkService'
import { discardResponses, runRequest } from '../../base/network/runRequest'
import type { AppStore } from '../../stores/AppStore'
import { IN_APP_PURCHASE_PRICE_TIER } from './priceTier'

type Amount = number | string

/** A pack of ad credits, with its amounts formatted for display. */
export interface PackOffer {
  mobileBff?: {
    adCredit?: Amount
    pricePerAdCredit?: Amount
    subTotal?: Amount
    tax?: Amount
    grandTotal?: Amount
  } | null
}

/** An order of ad credits. At least one of the two fields is set. */
export interface AdCreditOrder {
  /** Number to quote to customer care. */
  invoiceId?: string
  /** Anything but "COMPLETED" and "FAILED" means that the order is still being processed. */
  status?: 'COMPLETED' | 'PROCESSING' | 'FAILED'
}

/** Which agent has paid for the unfinished purchases in the app store. */
type OpenPurchases = 'own' | "another agent's" | undefined

const idle = { loading: false, loaded: false, error: null as unknown }

/** Returns the agent's ID as a UUID, the format in which app stores identify a buyer. */
const buyerOf = (agentId: number | string | undefined) =>
  `00000000-0000-4000-8000-${String(agentId ?? 0).padStart(12, '0')}`

/**
 * Returns whether the service has rejected the receipt itself. Other errors may be temporary, and must not cost the
 * agent a paid pack.
 */
const isReceiptRejected = (error: unknown) =>
  error instanceof FailedRequest &&
  isDefinitiveFailure(error) &&
  [400, 409, 422].includes(error.failedResponse?.status ?? 0)

/**
 * Returns whether the app store refunds a failed purchase. Google refunds purchases that stay unfinished for three
 * days. In other app stores, the app finishes failed purchases, because they would block the next one. There is no
 * refund then.
 */
const isRefunded = ({ store }: AppStorePurchase, error?: unknown) =>
  // A 409 means that another agent has received the credits, so there is no refund.
  store === 'google' && !(error instanceof FailedRequest && error.failedResponse?.status === 409)

/**
 * Packs of ad credits sold by the phone's app store. A purchase stays unfinished there until the back end has processed
 * its receipt for the agent who paid. So the purchase survives a restart of the app, and a sign-out.
 */
export class InAppPurchaseStore {
  catalogue: PackOffer | null = null
  catalogueInfo = idle
  isBuying = false

  // State of the last order, as shown to the agent.
  adCreditOrder: AdCreditOrder | null = null
  /** Whether the payment hasn't been confirmed by the service yet, so that the order is still being processed. */
  paymentNotificationFailure = false
  /** Whether the transaction has failed. */
  paymentNotificationError = false
  /** Whether the app store refunds the failed transaction. */
  isRefunded = false

  private readonly deliveries = new Map<string, Promise<unknown>>()
  /**
   * IDs of purchases whose failure has been shown and logged. Until a purchase is finished, its receipt is sent again
   * at each return to the app.
   */
  private readonly failed = new Set<string>()

  constructor(private readonly stores: AppStore) {
    makeAutoObservable<InAppPurchaseStore, 'stores' | 'deliveries' | 'failed'>(
      this,
      { stores: false, deliveries: false, failed: false },
      { autoBind: true, deep: false }
    )
  }

  async fetchCatalogue(): Promise<void> {
    await runRequest({
      target: [this, 'catalogue'],
      send: async () => {
        const catalogue = await NetworkService.get<PackOffer | null>(
          '/ad-credits/catalogue',
          { data: { region: COUNTRY, productId: IN_APP_PURCHASE_PRICE_TIER.productId } },
          null,
          this.address
        )
        if (!catalogue?.mobileBff?.grandTotal) throw new Error('The response contains no price')
        return catalogue
      },
      write: catalogue => {
        this.catalogue = catalogue
        this.catalogueInfo = { ...idle, loaded: true }
      },
      writeFailure: error => {
        this.catalogueInfo = { ...idle, error }
      },
      loading: loading => {
        if (loading) this.catalogueInfo = { ...idle, loading }
      },
      log: 'Error while fetching credit packs'
    })
  }

  /**
   * Buys the pack from the app store. Resolves to:
   * - true if the pack is paid. `adCreditOrder` then shows whether the credits have arrived.
   * - undefined if the agent cancels, or if the payment is pending.
   * - false after a failure.
   * - "held" if another agent's pack has to be credited first.
   */
  async buyPack(): Promise<boolean | 'held' | undefined> {
    if (this.isBuying) return undefined
    const { auth } = this.stores
    const { signInCount } = auth
    this.isBuying = true
    this.clearCompletedOrder()
    this.failed.clear()
    try {
      const buyer = buyerOf(auth.data?.user.agentId)
      const { productId } = IN_APP_PURCHASE_PRICE_TIER
      await InAppPurchase.requestProducts(productId)
      const purchase = await InAppPurchase.buyProduct(productId, buyer)
      if (!purchase) return undefined
      // Another agent who has signed in meanwhile must not see the order.
      if (signInCount === auth.signInCount) await this.deliver(purchase)
      return true
    } catch (error) {
      logFailure('Error while buying ad credits', error)
      // The agent may have paid for the pack despite the error. Deliver it, because an unfinished purchase blocks the
      // next one.
      const open = signInCount === auth.signInCount ? await this.deliverUnfinished() : undefined
      return open === 'own' || (open ? 'held' : false)
    } finally {
      runInAction(() => {
        this.isBuying = false
      })
    }
  }

  /**
   * Sends the receipts of this agent's unfinished purchases again. Resolves to whose purchases were unfinished, if any.
   */
  async deliverUnfinished(): Promise<OpenPurchases> {
    const { auth } = this.stores
    const { signInCount } = auth
    const buyer = buyerOf(auth.data?.user.agentId)
    try {
      const unfinished = await InAppPurchase.unfinishedPurchases()
      const own = unfinished.filter(purchase => purchase.buyer === buyer)
      for (const purchase of own) {
        if (signInCount !== auth.signInCount) return undefined
        await this.deliver(purchase)
      }
      if (own.length > 0) return 'own'
      // Clear the pending order, because its pack has been credited through another device.
      if (signInCount === auth.signInCount && this.paymentNotificationFailure) {
        runInAction(() => {
          this.adCreditOrder = null
          this.paymentNotificationFailure = false
        })
        void this.stores.payments.reloadCredits()
      }
      return unfinished.length > 0 ? "another agent's" : undefined
    } catch (error) {
      logFailure('Error while looking for unfinished purchases', error)
      return undefined
    }
  }

  /** Clears a completed order, so that its success message isn't mistaken for that of the next order. */
  clearCompletedOrder() {
    if (this.adCreditOrder?.status === 'COMPLETED') this.adCreditOrder = null
  }

  /** Clears the order shown on screen. Packs that were paid for are still credited. */
  clear() {
    discardResponses(this)
    this.catalogue = null
    this.catalogueInfo = idle
    this.adCreditOrder = null
    this.paymentNotificationFailure = false
    this.paymentNotificationError = false
    this.isRefunded = false
  }

  private show(order: AdCreditOrder, purchase: AppStorePurchase, error?: unknown) {
    const hasFailed = order.status === 'FAILED'
    if (hasFailed && this.failed.has(purchase.id)) return
    if (hasFailed) this.failed.add(purchase.id)
    this.adCreditOrder = order
    this.paymentNotificationError = hasFailed
    this.paymentNotificationFailure = !hasFailed && order.status !== 'COMPLETED'
    this.isRefunded = hasFailed && isRefunded(purchase, error)
  }

  /** Sends a receipt. This is idempotent, because the service credits each receipt only once. */
  private deliver(purchase: AppStorePurchase): Promise<unknown> {
    const running = this.deliveries.get(purchase.id)
    if (running) return running
    const delivery = this.send(purchase).finally(() => this.deliveries.delete(purchase.id))
    this.deliveries.set(purchase.id, delivery)
    return delivery
  }

  private send(purchase: AppStorePurchase): Promise<unknown> {
    const { id, productId, receipt, store } = purchase
    const finish = () =>
      InAppPurchase.finishPurchase(purchase).catch(error =>
        // Only log this failure. The app store returns the purchase again at the next start, and sending its receipt
        // twice is safe.
        logFailure('Error while finishing a purchase', error)
      )
    return runRequest({
      target: [this, 'adCreditOrder'],
      send: async () => {
        const order = await NetworkService.post<AdCreditOrder | null>(
          `/ad-credits/orders?region=${COUNTRY}`,
          { data: { transactionId: id, productId, receipt, store } },
          null,
          this.address
        )
        if (!order?.invoiceId && !order?.status) throw new Error('The response to a receipt cannot be read')
        return order
      },
      write: order => this.show(order, purchase),
      writeFailure: error => {
        // Show the app store's transaction ID as the invoice number, so that customer care can find the order.
        if (isReceiptRejected(error)) return this.show({ invoiceId: id, status: 'FAILED' }, purchase, error)
        if (this.failed.has(id)) return
        // Clear the earlier order, so that its outcome isn't shown for this purchase.
        this.adCreditOrder = null
        this.paymentNotificationError = false
        this.paymentNotificationFailure = true
      },
      log: this.failed.has(id) ? undefined : 'Error while sending the receipt of ad credits',
      onSuccess: async ({ status }) => {
        // Don't finish purchases whose order is being processed: after a restart, only the app store knows them.
        if (status !== 'PROCESSING' && !(status === 'FAILED' && isRefunded(purchase))) await finish()
        void this.stores.payments.reloadCredits()
      },
      onFailure: error => (isReceiptRejected(error) && !isRefunded(purchase, error) ? finish() : undefined)
    })
  }

  private get address() {
    return bffUrl(this.stores.appState.locale)
  }
}
