import { FailedRequest } from '@core/network/errors'
import { isVerdict } from '@core/network/isVerdict'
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

/** One of the two is there. */
export interface AdCreditOrder {
  /** Quoted to customer care. */
  invoiceId?: string
  /** Whatever else it is, the order is still being processed. */
  status?: 'COMPLETED' | 'PROCESSING' | 'FAILED'
}

/** Whose packs the app store still holds open for the service. */
type Open = 'own' | "another agent's" | undefined

const idle = { loading: false, loaded: false, error: null as unknown }

/** App stores ask for a UUID. It tells nothing but the agent's number. */
const buyerOf = (agentId: number | string | undefined) =>
  `00000000-0000-4000-8000-${String(agentId ?? 0).padStart(12, '0')}`

/** Such refusals speak of the receipt itself. Others may pass, and what was paid must not be given up for them. */
const isRefused = (error: unknown) =>
  error instanceof FailedRequest && isVerdict(error) && [400, 409, 422].includes(error.answer?.status ?? 0)

/** What fails is closed, or no other pack could be bought; but Google pays back what stays open for three days. */
const isPaidBack = ({ store }: AppStorePurchase, error?: unknown) =>
  // The credits of this one have gone to another agent.
  store === 'google' && !(error instanceof FailedRequest && error.answer?.status === 409)

/**
 * Packs of ad credits that the phone's app store sells. A purchase stays open there until the back end has taken its
 * receipt for the agent who has paid, and has done with it; so it survives the end of the app, and a sign-out.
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
  /** The app store pays back the transaction that has failed. */
  isPaidBack = false

  private readonly delivering = new Map<string, Promise<unknown>>()
  /** What was told, and logged. While it is open, its receipt goes out at each return to the app. */
  private readonly failed = new Set<string>()

  constructor(private readonly stores: AppStore) {
    makeAutoObservable<InAppPurchaseStore, 'stores' | 'delivering' | 'failed'>(
      this,
      { stores: false, delivering: false, failed: false },
      { autoBind: true, deep: false }
    )
  }

  async fetchCatalogue(): Promise<void> {
    await ask({
      place: [this, 'catalogue'],
      send: async () => {
        const catalogue = await NetworkService.get<PackOffer | null>(
          '/ad-credits/catalogue',
          { data: { region: COUNTRY, productId: IN_APP_PURCHASE_PRICE_TIER.productId } },
          null,
          this.address
        )
        if (!catalogue?.mobileBff?.grandTotal) throw new Error('The answer holds no price')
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
   * Has the app store sell the pack. Gives true when it is paid: the order tells the rest. Gives nothing when the agent
   * has called it off or the store waits for the money, false when it has failed, and "held" when another agent's pack
   * has to be credited first.
   */
  async buyPack(): Promise<boolean | 'held' | undefined> {
    if (this.isBuying) return undefined
    const { auth } = this.stores
    const { turn } = auth
    this.isBuying = true
    this.forgetCompleted()
    this.failed.clear()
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
      // It may be paid all the same, and a pack that is still open stands in the way of the next one.
      const open = turn === auth.turn ? await this.deliverUnfinished() : undefined
      return open === 'own' || (open ? 'held' : false)
    } finally {
      runInAction(() => {
        this.isBuying = false
      })
    }
  }

  /** Sends the receipts that the service has not done with, of this agent alone. It tells what has become of them. */
  async deliverUnfinished(): Promise<Open> {
    const { auth } = this.stores
    const { turn } = auth
    const buyer = buyerOf(auth.data?.user.agentId)
    try {
      const unfinished = await InAppPurchase.unfinishedPurchases()
      const own = unfinished.filter(purchase => purchase.buyer === buyer)
      for (const purchase of own) {
        if (turn !== auth.turn) return undefined
        await this.deliver(purchase)
      }
      if (own.length > 0) return 'own'
      // Another device has had it credited.
      if (turn === auth.turn && this.paymentNotificationFailure) {
        runInAction(() => {
          this.adCreditOrder = null
          this.paymentNotificationFailure = false
        })
        void this.stores.payments.readCredits()
      }
      return unfinished.length > 0 ? "another agent's" : undefined
    } catch (error) {
      logFailure('Error while looking for unfinished purchases', error)
      return undefined
    }
  }

  /** The success of one order is not to be taken for that of the next. */
  forgetCompleted() {
    if (this.adCreditOrder?.status === 'COMPLETED') this.adCreditOrder = null
  }

  /** Forgets what is shown. What was paid is still credited. */
  clear() {
    forget(this)
    this.catalogue = null
    this.catalogueInfo = idle
    this.adCreditOrder = null
    this.paymentNotificationFailure = false
    this.paymentNotificationError = false
    this.isPaidBack = false
  }

  private show(order: AdCreditOrder, purchase: AppStorePurchase, error?: unknown) {
    const hasFailed = order.status === 'FAILED'
    if (hasFailed && this.failed.has(purchase.id)) return
    if (hasFailed) this.failed.add(purchase.id)
    this.adCreditOrder = order
    this.paymentNotificationError = hasFailed
    this.paymentNotificationFailure = !hasFailed && order.status !== 'COMPLETED'
    this.isPaidBack = hasFailed && isPaidBack(purchase, error)
  }

  /** A receipt may be sent again, and counts once. */
  private deliver(purchase: AppStorePurchase): Promise<unknown> {
    const running = this.delivering.get(purchase.id)
    if (running) return running
    const delivery = this.send(purchase).finally(() => this.delivering.delete(purchase.id))
    this.delivering.set(purchase.id, delivery)
    return delivery
  }

  private send(purchase: AppStorePurchase): Promise<unknown> {
    const { id, productId, receipt, store } = purchase
    const finish = () =>
      InAppPurchase.finishPurchase(purchase).catch(error =>
        // It is named again at the next start, and its receipt does no harm.
        logFailure('Error while finishing a purchase', error)
      )
    return ask({
      place: [this, 'adCreditOrder'],
      send: async () => {
        const order = await NetworkService.post<AdCreditOrder | null>(
          `/ad-credits/orders?region=${COUNTRY}`,
          { data: { transactionId: id, productId, receipt, store } },
          null,
          this.address
        )
        if (!order?.invoiceId && !order?.status) throw new Error('The answer to a receipt cannot be read')
        return order
      },
      write: order => this.show(order, purchase),
      writeFailure: error => {
        // Customer care finds it by the app store's own number.
        if (isRefused(error)) return this.show({ invoiceId: id, status: 'FAILED' }, purchase, error)
        if (this.failed.has(id)) return
        // What became of an earlier order is no news of this one.
        this.adCreditOrder = null
        this.paymentNotificationError = false
        this.paymentNotificationFailure = true
      },
      log: this.failed.has(id) ? undefined : 'Error while sending the receipt of ad credits',
      onSuccess: async ({ status }) => {
        // After a restart, only the app store knows of an order that is not ready.
        if (status !== 'PROCESSING' && !(status === 'FAILED' && isPaidBack(purchase))) await finish()
        void this.stores.payments.readCredits()
      },
      onFailure: error => (isRefused(error) && !isPaidBack(purchase, error) ? finish() : undefined)
    })
  }

  private get address() {
    return bffUrl(this.stores.appState.locale)
  }
}
