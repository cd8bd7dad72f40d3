import { settings } from '@platform/build/settings'
import { isInternal, selectByMarket } from '../../base/constants/build'

const nameOf = (prefix: string) => ({
  productId: `${prefix}.${isInternal ? 'internal.100.adcredits' : 'adcredits.100'}`
})

export const SG_PRICE_TIER = nameOf(settings.creditPackPrefix)
export const MY_PRICE_TIER = nameOf(`my.${settings.creditPackPrefix}`)
export const TH_PRICE_TIER = nameOf(`th.${settings.creditPackPrefix}`)

/** The credit pack that is sold in this build's market. */
export const IN_APP_PURCHASE_PRICE_TIER = selectByMarket({ sg: SG_PRICE_TIER, my: MY_PRICE_TIER, th: TH_PRICE_TIER })
