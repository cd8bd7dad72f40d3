import { userToggles } from '@sbo/base/user/Viewer'
import type { Agent } from '../data/types'
import type { World } from '../data/World'
import { perWorld } from '../perWorld'
import { hasFeature } from '../services/sf2'

/** What each agent has at first: the insights of the menu, and listings on the app's own screens. */
const usual = ['isAgentListingReportAppEnabled', 'isAgentQuarloEnabled', 'isMarketAnalyticsAppEnabled']

/** The agent's `featureToggle`. */
export const togglesOf = (world: World, agent: Agent) =>
  Object.fromEntries(userToggles.map(name => [name, hasFeature(world, agent, name, usual.includes(name))]))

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
