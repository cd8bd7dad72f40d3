import { analyticsClient } from '@platform/vendors/analytics'
import { decode } from '../../kit/links/parseQuery'

const parts = ['source', 'medium', 'campaign', 'term', 'content']

const campaign = {
  /** Reports a link's UTM campaign to analytics, but nothing else from the link. */
  handleLink(address: string) {
    const link = decode(address)
    const found = parts.flatMap(part => {
      const value = new RegExp(`[?&]utm_${part}=([^&#]+)`).exec(link)?.[1]
      return value ? [[part, decode(value)]] : []
    })
    if (found.length > 0) void analyticsClient().track('campaign_link_opened', Object.fromEntries(found))
  }
}

export const useUtmCampaign = () => campaign
