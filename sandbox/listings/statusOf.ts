import { DenialReasonType } from '@service/dorvelle-api/DenialReasonType'

const codes: Partial<Record<DenialReasonType, number>> = {
  [DenialReasonType.InsufficientBalance]: 10002,
  [DenialReasonType.BillingInfoNotFound]: 10008
}

/** The number by which the first version of the ad-product services tells why it did nothing; 200 is success. */
export const statusOf = (denial: DenialReasonType | undefined): number => (denial ? (codes[denial] ?? 11) : 200)
