import { type Marketplace, Marketplaces } from '../../../stores/leads/Lead'
import { useUser } from '../../../stores/user/useUser'

const { Kvo, Sbo } = Marketplaces

/** Returns the marketplaces on which the enquirer may have found the agent. */
export function useLeadsMarketplace(isOnBoth?: boolean | null, marketplace?: string | null): Marketplace[] {
  const isUnified = useUser().user?.featureToggle?.isUnifiedLDMAppEnabled === true
  const found = [Kvo, Sbo].filter(each => isOnBoth || marketplace?.toLowerCase() === each)
  return isUnified && found.length > 0 ? found : [Sbo]
}
