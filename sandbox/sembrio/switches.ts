import { userToggles } from '@sbo/base/user/Viewer'
import type { Agent } from '../data/types'
import type { World } from '../data/World'
import { perWorld } from '../perWorld'
import { hasFeature } from '../services/sf2'

/** What each agent has at first: the insights of the menu, and listings on the app's own screens. */
const usual = ['isAgentListingReportAppEnabled', 'isAgentQuarloEnabled', 'isMarketAnalyticsAppEnabled']

/** Some pay with ad credits alone, or with universal ones; some may use the newest editor, or do so. */
const own: Record<string, string[]> = {
  'agent.sembrio@example.com': ['isListingV3FlowOpted'],
  'corporate.sembrio@example.com': ['isCreditFlattening'],
  'codes.sembrio@example.com': ['isCreditFlattening', 'isUnifiedAdProductAppEnabled', 'isListingCreationV3App']
}

/** Agents who have gone over to the newest editor. */
export const switchedAgents = perWorld(() => new Set<number>())

/** The agent's `featureToggle`. */
export function togglesOf(world: World, agent: Agent) {
  const first = [...usual, ...(own[agent.username] ?? [])]
  if (switchedAgents(world).has(agent.id)) first.push('isListingCreationV3App')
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
