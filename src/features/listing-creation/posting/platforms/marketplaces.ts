import { BuildProfile } from '@platform/build/BuildProfile'
import { Marketplace } from '@service/wrapper-listings/Marketplace'
import type { Glyph } from '@vimble/icon/Glyph'
import { KvoLogoOutline } from '@vimble/icons/KvoLogoOutline'
import { SboLogoFill } from '@vimble/icons/SboLogoFill'
import type { ColorToken } from '@vimble/theme/tokenPaths'
import type { TextKey } from '../../texts/useTexts'

interface MarketplaceDisplay {
  titleKey: TextKey
  logo: Glyph
  iconColor: ColorToken
}

export const marketplaceDisplays: Record<Marketplace, MarketplaceDisplay> = {
  [Marketplace.Kvo]: { titleKey: 'kelvaro', logo: KvoLogoOutline, iconColor: 'icon/brand/red' },
  [Marketplace.Sbo]: { titleKey: 'sembrio', logo: SboLogoFill, iconColor: 'icon/brand/sbo' }
}

/** Returns the marketplaces, the build's own first. */
export const getAppMarketplaceOrder = (): Marketplace[] =>
  BuildProfile.current === BuildProfile.Sembrio
    ? [Marketplace.Sbo, Marketplace.Kvo]
    : [Marketplace.Kvo, Marketplace.Sbo]

function getMarketplaceRank(code: string): number {
  const order: string[] = getAppMarketplaceOrder()
  return order.includes(code) ? order.indexOf(code) : order.length
}

export const sortByAppMarketplaceOrder = <T>(list: readonly T[], keyOf: (item: T) => string): T[] =>
  [...list].sort((one, other) => getMarketplaceRank(keyOf(one)) - getMarketplaceRank(keyOf(other)))
