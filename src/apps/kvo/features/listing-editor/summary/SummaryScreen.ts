import { action, computed, makeObservable, observable } from 'mobx'
import { ProductKeys, ProductTypes } from '../../../base/constants/adProducts'
import { getIsProductDisabled, getProductByKey } from '../../../stores/ad-products/products'
import type { Listing } from '../../../stores/listings/Listing'
import { DataScreen } from '../model/DataScreen'
import type { Editor } from '../model/Editor'
import type { Screen } from '../model/Screen'

export interface ProductChoice {
  /** Whether the agent adds the product to the activation. */
  isAdded: boolean
  /** Price in credits. */
  value: number
}

const { Activate, BoostV2, RankedSpotlight, Repost } = ProductTypes
type SummaryProduct = typeof Activate | typeof BoostV2 | typeof RankedSpotlight | typeof Repost
export type Changes = Partial<Record<SummaryProduct, ProductChoice>>

const products = [Activate, Repost, BoostV2, RankedSpotlight] as const

/** Extras for an activation, with the IDs of their names. */
export const extras = [
  [BoostV2, 'ad_product.boost'],
  [RankedSpotlight, 'ad_product.spotlight']
] as const

const keys = { [BoostV2]: ProductKeys.Boost, [RankedSpotlight]: ProductKeys.Spotlight }

/** Whether the listing already has the product, or another one that includes it. */
function isRedundant(product: SummaryProduct, card: Listing) {
  if (product !== BoostV2 && product !== RankedSpotlight) return false
  const own = getProductByKey(keys[product], card) ?? { productType: product, isActive: false }
  return own.isActive || getIsProductDisabled(own, card, undefined)
}

/** The last step, with the listing's costs and extras. */
export class SummaryScreen extends DataScreen {
  /** Options by product. Products without a price are missing, and so are all of them until the prices have loaded. */
  changes: Changes = {}
  /** The listing in the format of the agent's lists. */
  card?: Listing = undefined
  /** Price of a post on Sembrio. Undefined if that isn't offered. */
  sboCreditPrice?: number = undefined
  /** The Sembrio price that the agent has agreed to. */
  private agreedSboPrice?: number = undefined
  /** Whether an action is running. No other one can start until it has ended. */
  isBusy = false
  hasFailed = false
  /** Whether the card is loading. */
  isLoadingCard = false

  constructor(editor: Editor, step: Screen) {
    super(editor, step)
    makeObservable<SummaryScreen, 'agreedSboPrice'>(this, {
      changes: observable.ref,
      card: observable.ref,
      sboCreditPrice: observable,
      agreedSboPrice: observable,
      postOnSbo: computed,
      isBusy: observable,
      hasFailed: observable,
      isLoadingCard: observable,
      total: computed,
      setCard: action,
      toggle: action,
      handleEnablePostOnSbo: action
    })
  }

  /** Total price of the activation, in credits. */
  get total(): number {
    const { [Repost]: _, [Activate]: activation, ...extras } = this.changes
    const chosen = Object.values(extras).filter(({ isAdded }) => isAdded)
    return chosen.reduce((sum, { value }) => sum + value, activation?.value ?? 0)
  }

  /** Whether to post on Sembrio, too. Only for the price that the agent has agreed to. */
  get postOnSbo(): boolean {
    return Boolean(this.agreedSboPrice) && this.agreedSboPrice === this.sboCreditPrice
  }

  setCard(card: Listing): void {
    const { editor } = this
    const { charges, statusCode } = card
    // A lost response may have hidden that the listing was posted. Saving the old status would take it off the market.
    if (statusCode !== editor.originalListing.statusCode) {
      editor.originalListing = { ...editor.originalListing, statusCode }
      editor.edit(listing => {
        listing.statusCode = statusCode
      })
    }
    this.card = card
    this.hasFailed = false
    // Without a price, activating and reposting are free, but extras aren't offered.
    const isOffered = (product: SummaryProduct) =>
      product === Activate || product === Repost || typeof charges?.[product] === 'number'
    this.changes = Object.fromEntries(
      products
        .filter(product => charges && isOffered(product) && !isRedundant(product, card))
        .map(product => [product, { isAdded: this.changes[product]?.isAdded ?? false, value: charges?.[product] ?? 0 }])
    )
  }

  toggle(product: SummaryProduct): void {
    const choice = this.changes[product]
    if (choice) this.changes = { ...this.changes, [product]: { ...choice, isAdded: !choice.isAdded } }
  }

  handleEnablePostOnSbo(isOn: boolean): void {
    this.agreedSboPrice = isOn ? this.sboCreditPrice : undefined
  }

  /** Runs an action on the listing, unless another one is still running. */
  async runExclusively(work: () => Promise<unknown>): Promise<void> {
    if (this.isBusy) return
    const { session } = this.editor
    this.isBusy = true
    try {
      await work()
    } finally {
      if (!session.isClosed) this.isBusy = false
    }
  }

  override dismiss(): void {
    super.dismiss()
    Object.assign(this, { changes: {}, card: undefined, isBusy: false, hasFailed: false, isLoadingCard: false })
    Object.assign(this, { sboCreditPrice: undefined, agreedSboPrice: undefined })
  }
}
