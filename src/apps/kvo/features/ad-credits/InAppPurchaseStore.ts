import { path } from '@core/network/path'
import type { AppStorePurchase } from '@platform/AppStorePurchase'
import { InAppPurchase } from '@platform/InAppPurchase'
import { makeAutoObservable, runInAction } from 'mobx'
import { bffUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { logFailure } from '../../base/logging/logFailure'
import { ask, forget } from '../../base/network/ask'
import { NetworkService } from '../../base/network/NetworkService'
import type { AppStore } from '../../stores/AppStore'
import { IN_APP_PURCHASE_PRICE_TIER } from './priceTier'

type Amount = number | string

/** A pack with its amounts as they are shown. */
export interface PackOffer {
  mobileBff?: {
    adCredit?: Amount
    pricePerAdCredit?: Amount
    subTotal?: Amount
    tax?: Amount
    grandTotal?: Amount
  } | null
}

export interface AdCreditOrder {
  /** Quoted to customer care. */
  invoiceId: string
  status: 'COMPLETED' | 'PROCESSING' | 'FAILED'
}

const idle = { loading: false, loaded: false, error: null as unknown }

/** App stores ask for a UUID. It tells nothing but the agent's number. */
const buyerOf = (agentId: number | string | undefined) =>
  `00000000-0000-4000-8000-${String(agentId ?? 0).padStart(12, '0')}`

/**
 * Packs of ad credits that the phone's app store sells. A purchase stays open there until the back end has taken its
 * receipt for the agent who has paid; so it survives the end of the app, and a sign-out.
 */
export class InAppPurchaseStore {
  catalogue: PackOffer | null = null
  catalogueInfo = idle
  isBuying = false

  // What is shown of the last order.
  adCreditOrder: AdCreditOrder | null = null
  /** The order is still being processed. */
  paymentNotificationFailure = false
  /** The transaction has failed. */
  paymentNotificationError = false

  private readonly delivering = new Map<string, Promise<boolean>>()

  constructor(private readonly stores: AppStore) {
    makeAutoObservable<InAppPurchaseStore, 'stores' | 'delivering'>(
      this,
      { stores: false, delivering: false },
      { autoBind: true, deep: false }
    )
  }

  async fetchCatalogue(): Promise<void> {
    await ask({
      place: [this, 'catalogue'],
      send: () =>
        NetworkService.get<PackOffer>(
          '/ad-credits/catalogue',
          { data: { region: COUNTRY, productId: IN_APP_PURCHASE_PRICE_TIER.productId } },
          null,
          this.address
        ),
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
   * Has the app store sell the pack. Gives true when it is paid: the order tells the rest. Gives nothing when the agent
   * has called it off or the store waits for the money, and false when it has failed.
   */
  async buyPack(): Promise<boolean | undefined> {
    if (this.isBuying) return undefined
    const { auth } = this.stores
    const { turn } = auth
    this.isBuying = true
    try {
      const buyer = buyerOf(auth.data?.user.agentId)
      const { productId } = IN_APP_PURCHASE_PRICE_TIER
      await InAppPurchase.requestProducts(productId)
      const purchase = await InAppPurchase.buyProduct(productId, buyer)
      if (!purchase) return undefined
      // Whoever has signed in meanwhile has nothing to do with it.
      if (turn === auth.turn) await this.deliver(purchase)
      return true
    } catch (error) {
      logFailure('Error while buying ad credits', error)
      // A pack that is still open stands in the way of the next one.
      if (turn === auth.turn) void this.deliverUnfinished()
      return false
    } finally {
      runInAction(() => {
        this.isBuying = false
      })
    }
  }

  /** Sends the receipts that have not arrived, of this agent alone. */
  async deliverUnfinished(): Promise<void> {
    const { auth } = this.stores
    const { turn } = auth
    const buyer = buyerOf(auth.data?.user.agentId)
    try {
      const unfinished = await InAppPurchase.unfinishedPurchases()
      for (const purchase of unfinished) {
        if (turn !== auth.turn) return
        if (purchase.buyer === buyer) await this.deliver(purchase)
      }
    } catch (error) {
      logFailure('Error while looking for unfinished purchases', error)
    }
  }

  /** Reads what has become of an order that was still being processed. */
  async checkOrder(): Promise<void> {
    const { invoiceId } = this.adCreditOrder ?? {}
    if (!invoiceId) return this.deliverUnfinished()
    await ask({
      place: [this, 'adCreditOrder'],
      send: () =>
        NetworkService.get<AdCreditOrder>(
          path`/ad-credits/orders/${invoiceId}`,
          { data: { region: COUNTRY } },
          null,
          this.address
        ),
      write: this.show,
      log: 'Error while reading an order of ad credits',
      onSuccess: () => this.stores.payments.readCredits()
    })
  }

  /** Forgets what is shown. What was paid is still credited. */
  clear() {
    forget(this)
    this.catalogue = null
    this.catalogueInfo = idle
    this.adCreditOrder = null
    this.paymentNotificationFailure = false
    this.paymentNotificationError = false
  }

  private show(order: AdCreditOrder) {
    this.adCreditOrder = order
    this.paymentNotificationFailure = order.status === 'PROCESSING'
    this.paymentNotificationError = order.status === 'FAILED'
  }

  /** A receipt may be sent again, and counts once. Tells whether it was taken. */
  private deliver(purchase: AppStorePurchase): Promise<boolean> {
    const running = this.delivering.get(purchase.id)
    if (running) return running
    const delivery = this.send(purchase).finally(() => this.delivering.delete(purchase.id))
    this.delivering.set(purchase.id, delivery)
    return delivery
  }

  private async send(purchase: AppStorePurchase): Promise<boolean> {
    const { id, productId, receipt, store } = purchase
    let isTaken = false
    await ask({
      place: [this, 'adCreditOrder'],
      send: async () => {
        const order = await NetworkService.post<AdCreditOrder | null>(
          `/ad-credits/orders?region=${COUNTRY}`,
          { data: { transactionId: id, productId, receipt, store } },
          null,
          this.address
        )
        if (!order?.invoiceId) throw new Error('The answer to a receipt cannot be read')
        return order
      },
      write: this.show,
      writeFailure: () => {
        // What became of an earlier order is no news of this one.
        this.adCreditOrder = null
        this.paymentNotificationError = false
        this.paymentNotificationFailure = true
      },
      log: 'Error while sending the receipt of ad credits',
      onSuccess: async () => {
        isTaken = true
        await InAppPurchase.finishPurchase(purchase).catch(error =>
          // It is named again at the next start, and its receipt does no harm.
          logFailure('Error while finishing a purchase', error)
        )
        void this.stores.payments.readCredits()
      }
    })
    return isTaken
  }

  private get address() {
    return bffUrl(this.stores.appState.locale)
  }
}
