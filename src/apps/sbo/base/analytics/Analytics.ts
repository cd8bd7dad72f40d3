import { FirebaseAnalytics } from '../services/FirebaseAnalytics'
import { KEY } from '../storage/KEY'
import { records } from '../storage/records'
import type { Viewer } from '../user/Viewer'
import type { EventFields, UpgradeOption } from './EventFields'
import { getOrganisationType, getUserRole, userPart } from './userPart'

const isEmpty = (value: unknown) => value === '' || value === null || value === undefined

async function send(name: string, fields: EventFields, _options?: readonly UpgradeOption[]): Promise<void> {
  const viewer = await records.getItem<Viewer>(KEY.user)
  const payload = {
    event_category: fields.eventCategory,
    event_action: fields.eventAction,
    event_label: fields.eventLabel,
    event_source: fields.eventSource,
    ...userPart(viewer!),
    ...fields.credit,
    ...fields.creditReporting
  }
  await FirebaseAnalytics.logEvent(
    name,
    Object.fromEntries(Object.entries(payload).filter(([, value]) => !isEmpty(value)))
  )
}

/** Tells the makers what the agent does. Nobody waits for it, and it fails unheard. */
export const Analytics = {
  /** The options are the tiers that were shown with the listing. */
  logEvent: (name: string, fields: EventFields, options?: readonly UpgradeOption[]): void =>
    void send(name, fields, options).catch(() => undefined),

  logScreen: (name: string, screen: string): void =>
    void FirebaseAnalytics.logEvent(name, { screen_name: screen }).catch(() => undefined),

  getUserRole,
  getOrganisationType
}
