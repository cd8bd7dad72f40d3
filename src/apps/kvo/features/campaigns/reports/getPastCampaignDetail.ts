import { PromoteStatusCode } from '../../../stores/ad-products/campaignTerms'
import type { PastCampaign } from '../CampaignReportService'

interface CampaignQuery<T> {
  pastCampaignList?: readonly T[] | null
  campaignId?: number
}

/** Finds a campaign by ID. Returns undefined if the campaign is still running. */
export const getPastCampaignDetail = <T extends PastCampaign>({
  pastCampaignList,
  campaignId
}: CampaignQuery<T>): T | undefined =>
  campaignId === undefined
    ? undefined
    : pastCampaignList?.find(
        campaign => campaign.statusCode !== PromoteStatusCode.Active && campaign.campaignId === campaignId
      )
