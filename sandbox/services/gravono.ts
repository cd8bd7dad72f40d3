import type { Entitlements } from '@service/gravono/GravonoApi'
import { isOwnAccount } from '../auth/isOwnAccount'
import type { Agent } from '../data/types'
import { stateGroupOf } from '../listings/stateGroup'
import { errorResponse, service } from '../service'

/** All subscription packages, most expensive first, for features that every package includes. */
const everyPackage = ['PREMIUM', 'ADVANCE', 'STANDARD']
const betterPackages = ['PREMIUM', 'ADVANCE']
const bestPackage = ['PREMIUM']

const products: Record<string, Record<string, string[]>> = {
  listingCreation: { coverVideo: betterPackages },
  leadManagement: {
    leadQuality: betterPackages,
    download: bestPackage,
    leadInsights: bestPackage,
    label: everyPackage,
    leadEnquirerType: betterPackages
  },
  marketWatch: {
    massCobroke: bestPackage,
    share: everyPackage,
    priceChange: betterPackages,
    hourlyPushNotifications: bestPackage
  },
  zephraPro: { access: betterPackages },
  promotedListing: { access: betterPackages }
}

/** Returns whether the agent's subscription package includes a feature. */
export const isEntitled = (agent: Agent, product: string, feature: string): boolean =>
  !!products[product]?.[feature]?.includes(agent.package.code)

export const gravono = service()

gravono.get('/v1/readonly/agent/entitlements', c => {
  const { agentId, productKey = '' } = c.req.query()
  const { agent } = c.var
  if (!isOwnAccount(agent, agentId)) {
    return errorResponse(c, 403, 'FORBIDDEN', 'Agents see their own entitlements only')
  }
  const packages = products[productKey]
  if (!packages) return c.json({ data: { entitlements: {} } } satisfies Entitlements)
  const features: Record<string, boolean | string> = {}
  for (const name of Object.keys(packages)) features[name] = isEntitled(agent, productKey, name)
  if (productKey === 'listingCreation') features.stateGroup = stateGroupOf(agent)
  return c.json({ data: { entitlements: { products: { [productKey]: { features } } } } } satisfies Entitlements)
})
