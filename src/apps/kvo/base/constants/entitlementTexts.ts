import type { TextId } from '../texts/Texts'
import { LdmFeatureKey, MarketWatchFeatureKey, ZephraProFeatureKey } from './entitlements'

// Names and benefits of the features that depend on the agent's subscription package.

interface Benefit {
  title: TextId
  description: TextId
}

export const LDM_ENTITLEMENT_LABEL_MAP: Readonly<Record<string, TextId>> = {
  [LdmFeatureKey.LeadQuality]: 'lead.filter.lead.quality',
  [LdmFeatureKey.LeadInsights]: 'lead.details.insights',
  [LdmFeatureKey.LeadEnquirerType]: 'lead.enquirer.type',
  [LdmFeatureKey.Download]: 'lead.download',
  [LdmFeatureKey.Label]: 'lead.labels'
}

export const MARKET_WATCH_ENTITLEMENT_LABEL_MAP: Readonly<Record<string, TextId>> = {
  [MarketWatchFeatureKey.MassCobroke]: 'market.watch.masscobroke.button',
  [MarketWatchFeatureKey.Share]: 'common.share',
  [MarketWatchFeatureKey.PriceChange]: 'market.watch.watchlist_notifications.price_changes',
  [MarketWatchFeatureKey.HourlyPushNotification]: 'upgrade.screen.entitlement.push_notification.title'
}

export const ZEPHRA_PRO_ENTITLEMENT_LABEL_MAP: Readonly<Record<string, TextId>> = {
  [ZephraProFeatureKey.Access]: 'adproduct.zephra_pro.name'
}

const download = ([1, 2, 3] as const).map(
  (n): Benefit => ({
    title: `upgrade.screen.benefit.download.${n}.title`,
    description: `upgrade.screen.benefit.download.${n}.description`
  })
)
const forAll = download.slice(1)

export const LDM_ENTITLEMENT_BENEFITS_MAP: Readonly<Record<string, readonly Benefit[]>> = {
  [LdmFeatureKey.Download]: download
}

export const MARKET_WATCH_ENTITLEMENT_BENEFITS_MAP: Readonly<Record<string, readonly Benefit[]>> = {
  [MarketWatchFeatureKey.MassCobroke]: forAll,
  [MarketWatchFeatureKey.Share]: forAll,
  [MarketWatchFeatureKey.HourlyPushNotification]: [
    {
      title: 'upgrade.screen.benefit.hourlyNotification.1.title',
      description: 'upgrade.screen.benefit.hourlyNotification.1.description'
    },
    ...forAll
  ],
  [MarketWatchFeatureKey.PriceChange]: [
    {
      title: 'upgrade.screen.benefit.priceChanges.1.title',
      description: 'upgrade.screen.benefit.priceChanges.1.description'
    },
    ...forAll
  ]
}

export const ZEPHRA_PRO_ENTITLEMENT_BENEFITS_MAP: Readonly<Record<string, readonly Benefit[]>> = {
  [ZephraProFeatureKey.Access]: ([1, 2, 3] as const).map(n => ({
    title: `ad_product.zephra-pro.unlock.benefit.${n}.title`,
    description: `ad_product.zephra-pro.unlock.benefit.${n}.desc`
  }))
}
