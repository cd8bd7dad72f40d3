import { FirebaseAnalytics } from '../services/FirebaseAnalytics'
import { KEY } from '../storage/KEY'
import { records } from '../storage/records'
import type { Viewer } from '../user/Viewer'
import type { EventFields, UpgradeOption } from './EventFields'
import { enquirerPart, leadFilterPart } from './leadParts'
import { listingPart } from './listingPart'
import {
  getFilterChannel,
  getFilterListingTier,
  getFilterPrice,
  getFilterUnitType,
  getSearchBy,
  getTheStringWhoseDefaultValueIsAll,
  searchPart
} from './searchPart'
import { getOrganisationType, getUserRole, userPart } from './userPart'

const isEmpty = (value: unknown) => value === '' || value === null || value === undefined

async function send(name: string, fields: EventFields, options?: readonly UpgradeOption[] | null): Promise<void> {
  const { listing, search, leadFilterSearch, enquirer } = fields
  // Convert these objects before the `await`, because screens may change them meanwhile.
  const listingKeys = listing && listingPart(listing, fields.leadQuality, options)
  const leadFilterKeys = leadFilterSearch && leadFilterPart(leadFilterSearch)
  const enquirerKeys = enquirer && enquirerPart(enquirer, fields.leadDetails ?? undefined)
  const [viewer, searchKeys] = await Promise.all([records.getItem<Viewer>(KEY.user), search && searchPart(search)])
  const payload = {
    event_category: fields.eventCategory,
    event_action: fields.eventAction,
    event_label: fields.eventLabel,
    event_source: fields.eventSource,
    ...userPart(viewer!),
    ...listingKeys,
    ...searchKeys,
    ...leadFilterKeys,
    ...fields.credit,
    ...fields.creditReporting,
    ...enquirerKeys
  }
  await FirebaseAnalytics.logEvent(
    name,
    Object.fromEntries(Object.entries(payload).filter(([, value]) => !isEmpty(value)))
  )
}

/** Logs analytics events in the background, and ignores errors. */
export const Analytics = {
  /** Logs an event. `options` are the tiers offered for the listing. */
  logEvent: (name: string, fields: EventFields, options?: readonly UpgradeOption[] | null): void =>
    void send(name, fields, options).catch(() => undefined),

  logScreen: (name: string, screen: string): void =>
    void FirebaseAnalytics.logEvent(name, { screen_name: screen }).catch(() => undefined),

  getFilterListingTier,
  getFilterUnitType,
  getFilterPrice,
  getFilterChannel,
  getSearchBy,
  getTheStringWhoseDefaultValueIsAll,
  getUserRole,
  getOrganisationType
}
