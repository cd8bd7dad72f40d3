import { serviceAddress } from '@platform/settings'
import { Marketplace } from '@service/wrapper-listings/Marketplace'

const help = serviceAddress('help-centre')
const onBothMarketplaces = `${help}/posting-on-both-marketplaces`

/** Help on the package that posts a listing on both marketplaces. */
export const AboutLink = { AboutLinkKvo: onBothMarketplaces, AboutLinkSbo: onBothMarketplaces }

/** Help on posting a listing of one marketplace on the other. */
export const OldAboutLink = {
  AboutLinkKvo: `${help}/cross-listing-kelvaro`,
  AboutLinkSbo: `${help}/cross-listing-sembrio`
}

export const aboutLinkOf = (brand: Marketplace, isUnifiedAdProductAppEnabled: boolean) =>
  (isUnifiedAdProductAppEnabled ? AboutLink : OldAboutLink)[brand === Marketplace.Sbo ? 'AboutLinkSbo' : 'AboutLinkKvo']
