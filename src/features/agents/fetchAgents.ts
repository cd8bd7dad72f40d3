import { lateTexts } from '@core/translations/lateTexts'
import { AgentsTranslation } from './AgentsTranslation'

const fetchTexts = lateTexts(AgentsTranslation.namespace, {
  en: async () => (await import('./texts/en')).en,
  th: async () => (await import('./texts/th')).th
})

/** The agent's profile with its texts, for a flavour's late screen. */
export async function fetchAgents() {
  const [{ AgentNavigator }] = await Promise.all([
    import('./AgentNavigator'),
    fetchTexts(),
    // What it opens on comes with it.
    import('./page/AgentProfileScreen')
  ])
  return AgentNavigator
}
