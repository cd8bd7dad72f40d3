import { action, computed, makeObservable, observable } from 'mobx'
import { ProductKeys, ProductTypes } from '../../../base/constants/adProducts'
import { getIsProductDisabled, getProductByKey } from '../../../stores/ad-products/products'
import type { Listing } from '../../../stores/listings/Listing'
import { DataScreen } from '../model/DataScreen'
import type { Editor } from '../model/Editor'
import type { Screen } from '../model/Screen'

export interface Choice {
  /** The agent wants it with the activation. */
  isAdded: boolean
  /** What it costs, in credits. */
  value: number
}

const { Activate, BoostV2, RankedSpotlight, Repost } = ProductTypes
type SummaryProduct = typeof Activate | typeof BoostV2 | typeof RankedSpotlight | typeof Repost
export type Changes = Partial<Record<SummaryProduct, Choice>>

const products = [Activate, Repost, BoostV2, RankedSpotlight] as const

/** What can be added to an activation, with the ids of their names. */
export const extras = [
  [BoostV2, 'ad_product.boost'],
  [RankedSpotlight, 'ad_product.spotlight']
] as const

const keys = { [BoostV2]: ProductKeys.Boost, [RankedSpotlight]: ProductKeys.Spotlight }

/** A listing that comes back may have it still, or something that includes it. */
function isNeedless(product: SummaryProduct, card: Listing) {
  if (product !== BoostV2 && product !== RankedSpotlight) return false
  const own = getProductByKey(keys[product], card) ?? { productType: product, isActive: false }
  return own.isActive || getIsProductDisabled(own, card, undefined)
}

/** The last step: what the listing costs, and what the agent adds to it. */
export class SummaryScreen extends DataScreen {
  /** By product. Those without a price are missing, all of them until the prices have been read. */
  changes: Changes = {}
  /** The listing as the agent's lists show it. */
  card?: Listing = undefined
  /** What a posting on Sembrio costs; nothing while it is not offered. */
  sboCreditPrice?: number = undefined
  /** What the agent has agreed to pay for it. */
  private agreedSboPrice?: number = undefined
  /** Something is being done to the listing: until it has ended, nothing else begins. */
  isBusy = false
  hasFailed = false
  /** The card is being read. */
  isReading = false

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
      isReading: observable,
      total: computed,
      takeCard: action,
      toggle: action,
      handleEnablePostOnSbo: action
    })
  }

  /** In credits: what is paid when the listing is activated. */
  get total(): number {
    const { [Repost]: _, [Activate]: activation, ...extras } = this.changes
    const chosen = Object.values(extras).filter(({ isAdded }) => isAdded)
    return chosen.reduce((sum, { value }) => sum + value, activation?.value ?? 0)
  }

  /** A copy on Sembrio is posted with the activation, for the price that was agreed to and for no other. */
  get postOnSbo(): boolean {
    return Boolean(this.agreedSboPrice) && this.agreedSboPrice === this.sboCreditPrice
  }

  takeCard(card: Listing): void {
    const { editor } = this
    const { charges, statusCode } = card
    // It may have been posted although the answer was lost. Saved with its old status, it would go off the market.
    if (statusCode !== editor.originalListing.statusCode) {
      editor.originalListing = { ...editor.originalListing, statusCode }
      editor.edit(listing => {
        listing.statusCode = statusCode
      })
    }
    this.card = card
    this.hasFailed = false
    // What has no price of its own is free, but extras are not offered then.
    const isOffered = (product: SummaryProduct) =>
      product === Activate || product === Repost || typeof charges?.[product] === 'number'
    this.changes = Object.fromEntries(
      products
        .filter(product => charges && isOffered(product) && !isNeedless(product, card))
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

  /** Does one thing to the listing. What is pressed before it has ended, does nothing. */
  async alone(work: () => Promise<unknown>): Promise<void> {
    if (this.isBusy) return
    const { opening } = this.editor
    this.isBusy = true
    try {
      await work()
    } finally {
      if (!opening.isOver) this.isBusy = false
    }
  }

  override dismiss(): void {
    super.dismiss()
    Object.assign(this, { changes: {}, card: undefined, isBusy: false, hasFailed: false, isReading: false })
    Object.assign(this, { sboCreditPrice: undefined, agreedSboPrice: undefined })
  }
}
