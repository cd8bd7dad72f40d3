import { VerifiedListingStatus } from '../my-listings/offers'
import { ScreenName } from './config'

const { Introduction, Verification, Detail } = ScreenName

/** The first one is shown; it can lead to the second. */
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
