import { BuildProfile } from '@platform/build/BuildProfile'
import { serviceAddress } from '@platform/build/settings'
import { Marketplace } from '@service/wrapper-listings/Marketplace'

const inMarket = { market: BuildProfile.current }
const onBothMarketplaces = serviceAddress('help-centre/posting-on-both-marketplaces', inMarket)

/** Help pages on subscription packages that include posting on both marketplaces. */
export const AboutLink = { AboutLinkKvo: onBothMarketplaces, AboutLinkSbo: onBothMarketplaces }

/** Help pages on cross-posting between the marketplaces. */
export const OldAboutLink = {
  AboutLinkKvo: serviceAddress('help-centre/cross-listing-kelvaro', inMarket),
  AboutLinkSbo: serviceAddress('help-centre/cross-listing-sembrio', inMarket)
}

export const aboutLinkOf = (brand: Marketplace, isUnifiedAdProductAppEnabled: boolean) =>
  (isUnifiedAdProductAppEnabled ? AboutLink : OldAboutLink)[brand === Marketplace.Sbo ? 'AboutLinkSbo' : 'AboutLinkKvo']
