import { action, computed, makeObservable, observable } from 'mobx'
import { ProductKeys, ProductTypes } from '../../../base/constants/adProducts'
import { getIsProductDisabled, getProductByKey } from '../../../stores/ad-products/products'
import type { Listing } from '../../../stores/listings/Listing'
import { DataScreen } from '../model/DataScreen'
import type { Editor } from '../model/Editor'
import type { Screen } from '../model/Screen'

export interface ProductChoice {
  /** Whether the agent wants to buy this product with the activation. */
  isAdded: boolean
  /** Price in credits. */
  value: number
}

const { Activate, BoostV2, RankedSpotlight, Repost } = ProductTypes
type SummaryProduct = typeof Activate | typeof BoostV2 | typeof RankedSpotlight | typeof Repost
export type Changes = Partial<Record<SummaryProduct, ProductChoice>>

const products = [Activate, Repost, BoostV2, RankedSpotlight] as const

/** Extras that agents can buy when they activate a listing, with the text IDs of their names. */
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

/** State of the summary step: the prices for the listing, and the extras that the agent has selected. */
export class SummaryScreen extends DataScreen {
  /** Products for the activation, by type. Products without a price are missing. Empty until the prices have loaded. */
  changes: Changes = {}
  /** The listing in the format of My Listings. */
  card?: Listing = undefined
  /** Price for also posting the listing on Sembrio, in credits. Undefined if the summary doesn't offer that. */
  sboCreditPrice?: number = undefined
  /** The Sembrio price that the agent has agreed to. */
  private agreedSboPrice?: number = undefined
  /** Whether an action is running. Other actions can't start until it has ended. */
  isBusy = false
  hasFailed = false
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

  /** Total price of the activation and its extras, in credits. */
  get total(): number {
    const { [Repost]: _, [Activate]: activation, ...extras } = this.changes
    const chosen = Object.values(extras).filter(({ isAdded }) => isAdded)
    return chosen.reduce((sum, { value }) => sum + value, activation?.value ?? 0)
  }

  /** Whether to post on Sembrio, too. False if the price has changed since the agent agreed to it. */
  get postOnSbo(): boolean {
    return Boolean(this.agreedSboPrice) && this.agreedSboPrice === this.sboCreditPrice
  }

  setCard(card: Listing): void {
    const { editor } = this
    const { charges, statusCode } = card
    // The listing may have been posted although the response was lost. Saving the old status would take it off the
    // market.
    if (statusCode !== editor.originalListing.statusCode) {
      editor.originalListing = { ...editor.originalListing, statusCode }
      editor.edit(listing => {
        listing.statusCode = statusCode
      })
    }
    this.card = card
    this.hasFailed = false
    // Activating and reposting are free if they have no price. Extras without a price aren't offered.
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
