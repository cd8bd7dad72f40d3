/** Status of a listing's current or last campaign. */
export interface CampaignStatus {
  campaign?: { id: number; stopDate?: string } | null
  active: boolean
  insufficientCredits: boolean
  expiring: boolean
}

export interface CampaignStatusResponse extends Partial<CampaignStatus> {
  listingId: number
}

export type CampaignStatuses = Readonly<Record<string, CampaignStatus>>

export const formattingCampaignListing = (response: readonly CampaignStatusResponse[]): CampaignStatuses =>
  Object.fromEntries(
    response.map(({ listingId, campaign, active, insufficientCredits, expiring }) => [
      listingId,
      {
        campaign,
        active: active === true,
        insufficientCredits: insufficientCredits === true,
        expiring: expiring === true
      }
    ])
  )

/** Whether any of the listings has an active campaign. */
export const findActivePromotedListing = (
  listings: readonly { id: number | string }[],
  statuses: CampaignStatuses
): boolean => listings.some(({ id }) => statuses[id]?.active)
