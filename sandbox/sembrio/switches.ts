import { userToggles } from '@sbo/base/user/Viewer'
import type { Agent } from '../data/types'
import type { World } from '../data/World'
import { perWorld } from '../perWorld'
import { hasFeature } from '../services/sf2'

/** What each agent has at first: the insights of the menu, and listings on the app's own screens. */
const usual = ['isAgentListingReportAppEnabled', 'isAgentQuarloEnabled', 'isMarketAnalyticsAppEnabled']

/** Some pay with ad credits alone, or with universal ones. */
const own: Record<string, string[]> = {
  'corporate.sembrio@example.com': ['isCreditFlattening'],
  'codes.sembrio@example.com': ['isCreditFlattening', 'isUnifiedAdProductAppEnabled']
}

/** The agent's `featureToggle`. */
export function togglesOf(world: World, agent: Agent) {
  const first = [...usual, ...(own[agent.username] ?? [])]
  return Object.fromEntries(userToggles.map(name => [name, hasFeature(world, agent, name, first.includes(name))]))
}

/** The flags of the configuration file, which are the same for everybody. */
export const fileFlags = perWorld(
  (): Record<string, unknown> => ({
    enableMarketWatch: true,
    newListingCreation: true,
    specialistPackage: false,
    listingCreationV3: false,
    'lcv2-project-photos-app-sbo': false,
    quendleActivation: false,
    lsotListingManagementAlert: false,
    displayAverageImpression: false
  })
)
