import { DenialReasonType } from '@service/dorvelle-api/DenialReasonType'

const codes: Partial<Record<DenialReasonType, number>> = {
  [DenialReasonType.InsufficientBalance]: 10002,
  [DenialReasonType.BillingInfoNotFound]: 10008
}

/** Returns the status code that version 1 of the ad-product services uses: 200, or an error code. */
export const statusOf = (denial: DenialReasonType | undefined): number => (denial ? (codes[denial] ?? 11) : 200)
