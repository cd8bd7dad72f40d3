import { VerifiedListingStatus } from '../my-listings/offers'
import { ScreenName } from './config'

const { Introduction, Verification, Detail } = ScreenName

/** Screens for each status. The flow starts on the first one, which can open the second. */
export const screensOf: Readonly<Record<VerifiedListingStatus, readonly ScreenName[]>> = {
  [VerifiedListingStatus.Eligible]: [Introduction, Verification],
  [VerifiedListingStatus.InReview]: [Detail],
  [VerifiedListingStatus.Verified]: [Detail],
  [VerifiedListingStatus.Rejected]: [Detail, Verification],
  [VerifiedListingStatus.Expired]: [Detail, Verification],
  [VerifiedListingStatus.Removed]: [Detail, Verification],
  [VerifiedListingStatus.ExpiringSoon]: [Detail, Verification],
  [VerifiedListingStatus.NotEligible]: [Detail],
  [VerifiedListingStatus.Renew]: [Detail],
  [VerifiedListingStatus.ExtensionRejected]: [Detail, Verification]
}
