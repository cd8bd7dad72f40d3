import { Marketplaces } from '../../../base/constants/brands'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { useStore } from '../../../stores/StoreProvider'

type Marketplace = (typeof Marketplaces)[keyof typeof Marketplaces]

/** Returns the marketplaces where the enquirer may have found the agent. Only Malaysia has two. */
export function useLeadsMarketplace(isCrossListingActive = false, marketplace = ''): Marketplace[] {
  const { features } = useStore()
  if (COUNTRY !== Countries.My || !features.data['unified-ldm-app']) return [Marketplaces.Kvo]
  const { Kvo, Sbo } = Marketplaces
  const found = [Kvo, Sbo].filter(each => isCrossListingActive || marketplace.toLowerCase() === each)
  return found.length > 0 ? found : [Kvo]
}
