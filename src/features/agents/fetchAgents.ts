import { lazyTexts } from '@core/translations/lazyTexts'
import { AgentsTranslation } from './AgentsTranslation'

const fetchTexts = lazyTexts(AgentsTranslation.namespace, {
  en: async () => (await import('./texts/en')).en,
  th: async () => (await import('./texts/th')).th
})

/** Loads the code and texts of the agent profile, for screens that load it lazily. */
export async function fetchAgents() {
  const [{ AgentNavigator }] = await Promise.all([
    import('./AgentNavigator'),
    fetchTexts(),
    // Load the code of the profile's first screen in parallel.
    import('./page/AgentProfileScreen')
  ])
  return AgentNavigator
}
