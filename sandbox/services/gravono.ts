import type { Entitlements } from '@service/gravono/GravonoApi'
import { isOwnAccount } from '../auth/isOwnAccount'
import { stateGroupOf } from '../listings/stateGroup'
import { refuse, service } from '../service'

/** The packages that include a feature; the dearer ones come first. */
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

export const gravono = service()

gravono.get('/v1/readonly/agent/entitlements', c => {
  const { agentId, productKey = '' } = c.req.query()
  const { agent } = c.var
  if (!isOwnAccount(agent, agentId)) {
    return refuse(c, 403, 'FORBIDDEN', 'Agents see their own entitlements only')
  }
  const packages = products[productKey]
  if (!packages) return c.json({ data: { entitlements: {} } } satisfies Entitlements)
  const features: Record<string, boolean | string> = {}
  for (const [name, included] of Object.entries(packages)) features[name] = included.includes(agent.package.code)
  if (productKey === 'listingCreation') features.stateGroup = stateGroupOf(agent)
  return c.json({ data: { entitlements: { products: { [productKey]: { features } } } } } satisfies Entitlements)
})
