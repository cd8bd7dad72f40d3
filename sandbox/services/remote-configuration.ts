import { createPerWorld } from '../createPerWorld'
import type { Market } from '../data/types'
import { createPublicService } from '../service'

const values = {
  /** Minimum version of the app. Older versions have to be updated. */
  app_version_v2: '"1.0.0"',
  pl_performance_view: true,
  listing_rank: true,
  listing_rank_cta: true,
  ad_products_discount_ticker: false,
  sunset_fa_180: false
}

/** Remote configuration of the apps, by market. */
export const remoteConfigurationOf = createPerWorld(
  (): Record<Market, Record<string, unknown>> => ({
    sg: { ...values },
    my: { ...values },
    th: { ...values },
    sembrio: {}
  })
)

export const remoteConfiguration = createPublicService()

remoteConfiguration.get('/v1/values', c => c.json(remoteConfigurationOf(c.var.world)[c.var.market]))
