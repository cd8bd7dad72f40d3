import { lazyTexts } from '@core/translations/lazyTexts'
import { AgentsTranslation } from './AgentsTranslation'

const fetchTexts = lazyTexts(AgentsTranslation.namespace, {
  en: async () => (await import('./texts/en')).en,
  th: async () => (await import('./texts/th')).th
})

/** Loads the agent profile with its texts, for the lazy-loaded screen of a flavour. */
export async function fetchAgents() {
  const [{ AgentNavigator }] = await Promise.all([
    import('./AgentNavigator'),
    fetchTexts(),
    // Load the first screen at the same time.
    import('./page/AgentProfileScreen')
  ])
  return AgentNavigator
}
