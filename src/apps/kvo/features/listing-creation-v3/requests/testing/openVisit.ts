import type { AlertContent } from '@kvo/base/contexts/useGlobalAlertVimble'
import type { AppStore } from '@kvo/stores/AppStore'
import { signedInStore } from '@sandbox/testing/signedInStore'
import { idAsText } from '../../../../base/contexts/useLocalize'
import { createLcv3Store, type Lcv3Store } from '../../store/Lcv3Store'

export interface Visit {
  root: AppStore
  store: Lcv3Store
  /** The alerts shown to the agent, with text IDs instead of texts. */
  alerts: AlertContent[]
  /** The tracked events. */
  events: [label: string, payload: object][]
}

/** Signs in a Singapore agent who has this flow, and creates its store without any screens. */
export async function openVisit(): Promise<Visit> {
  const root = await signedInStore('new.sg@example.com')
  const { profile, lcv3ReferenceAndValidationData: known } = root
  const { agentId = '' } = root.auth.data!.user
  await Promise.all([profile.fetchProfile({ agentId }), known.load()])
  const alerts: AlertContent[] = []
  const events: Visit['events'] = []
  const store = createLcv3Store(() => ({
    referenceData: known.referenceData,
    validationsData: known.validationsData,
    profile: profile.profileData,
    analytics: { sendAnalytics: (_category, _action, payload = {}, label = '') => void events.push([label, payload]) },
    globals: {
      formatMessage: idAsText,
      locale: 'en',
      agentId,
      userId: agentId,
      features: {},
      globalAlert: { show: content => alerts.push(content), close() {} }
    }
  }))
  return { root, store, alerts, events }
}
