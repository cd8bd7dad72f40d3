import { serviceAddress } from '@platform/build/settings'
import { Marketplace } from '@service/wrapper-listings/Marketplace'

const help = serviceAddress('help-centre')
const onBothMarketplaces = `${help}/posting-on-both-marketplaces`

/** Help pages on subscription packages that include posting on both marketplaces. */
export const AboutLink = { AboutLinkKvo: onBothMarketplaces, AboutLinkSbo: onBothMarketplaces }

/** Help pages on cross-posting between the marketplaces. */
export const OldAboutLink = {
  AboutLinkKvo: `${help}/cross-listing-kelvaro`,
  AboutLinkSbo: `${help}/cross-listing-sembrio`
}

export const aboutLinkOf = (brand: Marketplace, isUnifiedAdProductAppEnabled: boolean) =>
  (isUnifiedAdProductAppEnabled ? AboutLink : OldAboutLink)[brand === Marketplace.Sbo ? 'AboutLinkSbo' : 'AboutLinkKvo']
