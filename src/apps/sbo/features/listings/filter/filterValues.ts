import type { LocalizedText } from '../../../base/formats/localize'

/** Code for a filter without a selection. */
export const ANY = -100
/** Code of the "Auction" option, which the filter screen lists among the channels (sale or rent). */
export const AUCTION = -2

const ON = 1
const OFF = 2

interface SelectedEntry {
  id: number
}

/** The active filters. Inactive filters are left out. */
export interface ListingsFilterValues {
  channelCode?: number
  isAuction?: true
  propertyCategoryTypeCode?: number
  propertyTypeCode?: number
  unitTypeCode?: number
  listingProductCode?: number
  organisation?: SelectedEntry & { name?: LocalizedText | null }
  lister?: SelectedEntry & { fullName?: LocalizedText | null }
  listingListerType?: 'primary' | 'secondary'
  quality?: boolean
  fromPrice?: number
  toPrice?: number
  isAutoUpgrade?: boolean
}

const codeNames = [
  'channelCode',
  'propertyCategoryTypeCode',
  'propertyTypeCode',
  'unitTypeCode',
  'listingProductCode'
] as const
type CodeName = (typeof codeNames)[number]

/** Selected values on the filter screen. */
export interface FilterState
  extends Record<CodeName | 'autoUpgradeCode', number>,
    Pick<ListingsFilterValues, 'organisation' | 'lister' | 'listingListerType' | 'quality'> {
  /** Prices as entered. */
  fromPrice: string
  toPrice: string
}

export function stateOf(values: ListingsFilterValues | null | undefined): FilterState {
  const { isAuction, isAutoUpgrade, fromPrice, toPrice, organisation, lister, listingListerType, quality } =
    values ?? {}
  const codes = Object.fromEntries(codeNames.map(name => [name, values?.[name] || ANY])) as Record<CodeName, number>
  return {
    ...codes,
    ...(isAuction && { channelCode: AUCTION }),
    organisation,
    lister,
    listingListerType,
    quality,
    fromPrice: fromPrice ? String(fromPrice) : '',
    toPrice: toPrice ? String(toPrice) : '',
    autoUpgradeCode: isAutoUpgrade === undefined ? ANY : isAutoUpgrade ? ON : OFF
  }
}

export function valuesOf(state: FilterState): ListingsFilterValues {
  const { organisation, lister, listingListerType, quality, fromPrice, toPrice, channelCode, autoUpgradeCode } = state
  const codes = codeNames.filter(name => state[name] !== ANY && state[name] !== AUCTION)
  const prices = [fromPrice, toPrice].map(text => (text ? Number(text) : undefined))
  // Swap prices entered in the wrong order, which would find nothing.
  if (prices[0]! > prices[1]!) prices.reverse()
  const values: ListingsFilterValues = {
    ...Object.fromEntries(codes.map(name => [name, state[name]])),
    isAuction: channelCode === AUCTION || undefined,
    organisation,
    lister,
    listingListerType,
    quality,
    fromPrice: prices[0],
    toPrice: prices[1],
    isAutoUpgrade: autoUpgradeCode === ANY ? undefined : autoUpgradeCode === ON
  }
  return Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined))
}

/** Applies a change, and resets the filters that depend on it. */
export function applyChange(state: FilterState, change: Partial<FilterState>): FilterState {
  const next = { ...state, ...change }
  if (next.propertyCategoryTypeCode !== state.propertyCategoryTypeCode) next.propertyTypeCode = ANY
  const isOtherKind =
    next.propertyCategoryTypeCode !== state.propertyCategoryTypeCode || next.propertyTypeCode !== state.propertyTypeCode
  if (isOtherKind) next.unitTypeCode = ANY
  if (state.lister && !next.lister) next.listingListerType = undefined
  return next
}
