import { FieldName } from '@core/database/FieldName'
import { BuildProfile } from '@platform/build/BuildProfile'
import { atom } from 'jotai'
import { buildProfileAtom, currentUserAtom } from '../../flow/accountAtoms'
import { listingAtom } from '../../flow/draftAtoms'
import { fieldVisibiltyFamily } from '../../flow/visibilityAtoms'

const accountAtom = atom(get => {
  const user = get(currentUserAtom)
  return {
    isCorporateAccount: user?.accountType === 'CORPORATE',
    isDeveloperAccount: user?.accountSubType === 'DEVELOPER'
  }
})

/** The sections that the step shows. The one for the agent in charge of the listing is only for company accounts. */
export const listingTypeSectionsAtom = atom(get => {
  const profile = get(buildProfileAtom)
  const isSingapore = profile === BuildProfile.Singapore
  const isThailand = profile === BuildProfile.Thailand
  const { isCorporateAccount, isDeveloperAccount } = get(accountAtom)
  const draft = get(listingAtom)
  const isVisible = (field: FieldName) => get(fieldVisibiltyFamily(field))
  const isContactInformationVisible = (isSingapore || isThailand) && isCorporateAccount

  return {
    isCategoryTypeCaptionVisible: !isSingapore && !isThailand,
    isAuctionVisible: isVisible(FieldName.AuctionDateToggled),
    isRentalTypeVisible: isVisible(FieldName.UnitDetailsRentalType),
    isAvailabilityVisible: isVisible(FieldName.DatesAvailable),
    isLeaseTermVisible: isVisible(FieldName.LeaseCode),
    isCobrokeVisible: isVisible(FieldName.Cobroke),
    isReferenceNumberVisible: isVisible(FieldName.ReferenceNumber),
    isContactInformationVisible,
    /** In Singapore, the licence has to be verified first, because the register supplies the lister's name. */
    isListerInfoVisible:
      isContactInformationVisible &&
      (isThailand || isDeveloperAccount || Boolean(draft?.listerLicense && !draft.pendingFetchLicense)),
    isLicenseVisible: isSingapore && isCorporateAccount,
    isLINEVisible: isVisible(FieldName.ListerLineId)
  }
})

/** Data that the listing type step shows. Components subscribe to single properties with `useAtomProperty`. */
export const listingTypeUIAtom = atom(get => {
  const draft = get(listingAtom)
  const profile = get(buildProfileAtom)
  const isSingapore = profile === BuildProfile.Singapore
  const account = get(accountAtom)
  return {
    ...get(listingTypeSectionsAtom),
    ...account,
    id: draft?.id,
    listingId: draft?.listingId,
    categoryTypeCode: draft?.projectCategoryTypeCode,
    listingPermissionCategoryType: get(permissionAtom),
    listingTypeCode: draft?.listingTypeCode,
    auctionDateToggled: draft?.auctionDateToggled ?? Boolean(draft?.datesAuction),
    auctionDate: draft?.datesAuction,
    rentalTypeCode: draft?.unitDetailsRentalType,
    isAvailableNow: draft?.unitDetailsIsAvailableNow,
    availableDate: draft?.datesAvailable,
    leaseCode: draft?.leaseCode,
    leaseText: draft?.leaseText,
    isCobroke: draft?.cobroke,
    referenceNumber: draft?.referenceNumber,

    isListerContactsOptional: profile === BuildProfile.Thailand,
    isListerLicenseOptional: isSingapore && account.isDeveloperAccount,
    isListerNameDisabled: isSingapore && account.isCorporateAccount && !account.isDeveloperAccount,
    listerLicense: draft?.listerLicense,
    pendingFetchLicense: draft?.pendingFetchLicense,
    listerName: draft?.listerName,
    listerMobile: draft?.listerMobile,
    listerPhone: draft?.listerPhone,
    /** Email addresses, one per line. */
    listerEmail: draft?.listerEmail?.replaceAll(',', '\n'),
    listerLINEId: draft?.listerLineId
  }
})

/** A separate atom, so that the array keeps its identity while the draft changes. */
const permissionAtom = atom(get => get(currentUserAtom)?.listingPermissionCategoryType?.split(',') ?? [])
