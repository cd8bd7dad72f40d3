import { userToggles } from '@sbo/base/user/Viewer'
import { createPerWorld } from '../createPerWorld'
import type { Agent } from '../data/types'
import type { World } from '../data/World'
import { hasFeature } from '../services/sf2'

/** Feature flags that are on for every agent: the insights in the menu, and native screens for listings. */
const commonToggles = ['isAgentListingReportAppEnabled', 'isAgentQuarloEnabled', 'isMarketAnalyticsAppEnabled']

/**
 * Additional feature flags of individual agents, by username. With these flags, agents only pay with ad credits or
 * universal credits, or use the newest listing editor.
 */
const ownToggles: Record<string, string[]> = {
  'agent.sembrio@example.com': ['isListingV3FlowOpted'],
  'corporate.sembrio@example.com': ['isCreditFlattening'],
  'codes.sembrio@example.com': ['isCreditFlattening', 'isUnifiedAdProductAppEnabled', 'isListingCreationV3App']
}

/** IDs of the agents who have switched to the newest listing editor. */
export const switchedAgents = createPerWorld(() => new Set<number>())

/** Returns the agent's feature flags for the GraphQL field `featureToggle`. */
export function togglesOf(world: World, agent: Agent) {
  const initialToggles = [...commonToggles, ...(ownToggles[agent.username] ?? [])]
  if (switchedAgents(world).has(agent.id)) initialToggles.push('isListingCreationV3App')
  return Object.fromEntries(
    userToggles.map(name => [name, hasFeature(world, agent, name, initialToggles.includes(name))])
  )
}

/** Flags in the configuration file, which are the same for all agents. */
export const fileFlags = createPerWorld(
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
