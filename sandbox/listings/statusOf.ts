import { DenialReasonType } from '@service/dorvelle-api/DenialReasonType'

const codes: Partial<Record<DenialReasonType, number>> = {
  [DenialReasonType.InsufficientBalance]: 10002,
  [DenialReasonType.BillingInfoNotFound]: 10008
}

/** Returns 200 or an error code, as in the first version of the ad-product services. */
export const statusOf = (denial: DenialReasonType | undefined): number => (denial ? (codes[denial] ?? 11) : 200)
