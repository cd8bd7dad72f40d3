import { FieldName } from '@core/database/FieldName'
import { succeededOr } from '@core/results/Result'
import { BuildProfile } from '@platform/build/BuildProfile'
import { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import { atom } from 'jotai'
import { buildProfileAtom, currentLocaleAtom, currentUserAtom } from '../../flow/accountAtoms'
import { listingAtom } from '../../flow/draftAtoms'
import { fieldVisibiltyFamily } from '../../flow/visibilityAtoms'
import { getFieldOptions } from '../getFieldOptions'
import { priceReferencesDataResultAtom } from '../referenceAtoms'
import { comparedPrice, percentageDifference, pricePerArea } from './comparePrices'

/** Maximum lengths of the formatted numbers, including separators. */
const lengths = {
  [BuildProfile.Singapore]: { sale: 12, rent: 12, fee: 14 },
  [BuildProfile.Malaysia]: { sale: 14, rent: 11, fee: 7 },
  [BuildProfile.Thailand]: { sale: 18, rent: 12, fee: 14 },
  [BuildProfile.Sembrio]: { sale: 15, rent: 12, fee: 7 }
}

/** Options for the price type. The option without a code is the default. */
export const priceTypeAtom = atom(get =>
  getFieldOptions('priceTypes', succeededOr(get(priceReferencesDataResultAtom), [])).map(({ code, description }) => ({
    code,
    description
  }))
)

export const uiVisibilityAtom = atom(get => {
  const draft = get(listingAtom)
  const isVisible = (field: FieldName) => get(fieldVisibiltyFamily(field))
  const isPriceInsightsVisible = isVisible(FieldName.PriceInsights)
  const isUnitNumberVisible =
    isPriceInsightsVisible &&
    (isVisible(FieldName.LocationAddressUnit) ||
      isVisible(FieldName.LocationAddressBlock) ||
      isVisible(FieldName.LocationAddressFloor))
  return {
    isMaintenanceFeeVisible: isVisible(FieldName.PriceMaintenanceFee),
    isUnitNumberVisible,
    isPricePerAreaVisible: isVisible(FieldName.PricePerSqft),
    isPriceInsightsVisible,
    isPriceInsightsAlertVisible:
      isUnitNumberVisible &&
      !draft?.estimatedPrice &&
      Boolean(draft?.medianTransactedPrice) &&
      !(draft?.locationAddressFloor && draft.locationAddressUnit),
    isPriceInsightsBadgeVisible: percentageDifference(draft) !== 0
  }
})

/** Data that the price step shows. Components subscribe to single properties with `useAtomProperty`. */
export const priceUIAtom = atom(get => {
  const draft = get(listingAtom)
  const profile = get(buildProfileAtom)
  const priceTypes = get(priceTypeAtom)
  const isSale = draft?.listingTypeCode !== 'RENT'
  const { sale, rent, fee } = lengths[profile]
  const statusCode = draft?.statusCode ?? ListingStatus.Draft
  return {
    ...get(uiVisibilityAtom),
    profile: get(currentUserAtom),
    locale: get(currentLocaleAtom),
    id: draft?.id,
    listingId: draft?.listingId,
    statusCode,
    isFieldEditable: statusCode === ListingStatus.Draft,
    isSale,

    priceTypesCode: draft?.priceType,
    defaultPriceType: priceTypes.find(({ code }) => code === ''),
    priceTypeDescription: priceTypes.find(({ code }) => code === draft?.priceType)?.description,
    priceValue: draft?.priceValue ?? null,
    priceInputLength: isSale ? sale : rent,
    maintenanceFee: draft?.priceMaintenanceFee ?? null,
    maintenanceFeeInputLength: fee,
    pricePerArea: pricePerArea(draft, profile),
    addressFloor: draft?.locationAddressFloor,
    addressUnit: draft?.locationAddressUnit,

    priceInsightListingPrice: comparedPrice(draft),
    estimatedPrice: draft?.estimatedPrice ?? 0,
    medianTransactedPrice: draft?.medianTransactedPrice ?? 0,
    lowestTransactedPrice: draft?.lowestTransactedPrice ?? 0,
    highestTransactedPrice: draft?.highestTransactedPrice ?? 0,
    latestTransactedPrice: draft?.latestTransactedPrice ?? 0,
    latestTransactionDate: draft?.latestTransactionDate,
    similarListingsMedianPrice: draft?.similarListingsMedianPrice ?? 0,
    hasPriceInsights: Boolean(
      draft?.estimatedPrice ||
        draft?.medianTransactedPrice ||
        draft?.latestTransactedPrice ||
        draft?.similarListingsMedianPrice
    ),
    percentageDifference: percentageDifference(draft)
  }
})
