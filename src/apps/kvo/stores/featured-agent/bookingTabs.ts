import { COUNTRY, Countries } from '../../base/constants/build'
import type { TextId } from '../../base/texts/Texts'
import { BookingDuration, type ListingPriorityTabKey, ListingPriorityTabKeys } from './keys'

interface Tab<Key> {
  tabKey: Key
  title: TextId
}

/** Route of a tab view whose title is a text ID, not a text. */
export interface TabRoute<Key = string> {
  key: Key
  title: TextId
}

const routesOf = <Key>(tabs: readonly Tab<Key>[]): TabRoute<Key>[] =>
  tabs.map(({ tabKey, title }) => ({ key: tabKey, title }))

/** Durations for which slots can be booked. */
export const BASE_TABS: readonly Tab<BookingDuration>[] = [
  { tabKey: BookingDuration.HundredEightyDays, title: 'featured_agent.duration.180' },
  { tabKey: BookingDuration.NinetyDays, title: 'featured_agent.duration.90' },
  { tabKey: BookingDuration.ThirtyDays, title: 'featured_agent.duration.30' }
]

interface Excluded {
  shouldExclude30?: unknown
  shouldExclude90?: unknown
  shouldExclude180?: unknown
}

/** Returns the durations that the agent's feature flags allow. Null in Thailand, which has no slots. */
export function getDurationTabs({ shouldExclude30, shouldExclude90, shouldExclude180 }: Excluded) {
  if (COUNTRY === Countries.Th) return null
  const excluded: Record<BookingDuration, unknown> = {
    [BookingDuration.ThirtyDays]: shouldExclude30,
    [BookingDuration.NinetyDays]: shouldExclude90,
    [BookingDuration.HundredEightyDays]: shouldExclude180
  }
  return BASE_TABS.filter(({ tabKey }) => !excluded[tabKey])
}

export const getDurationRoutes = (tabs: readonly Tab<BookingDuration>[] | null) => routesOf(tabs ?? [])

/** Returns the duration in days. */
export const getTabDuration = (tabKey: BookingDuration): number => Number.parseInt(tabKey, 10)

/** Tabs for sale and rent, because each listing type has its own prioritized listing in a booked slot. */
export const LISTING_PRIORITY_TABS_CONFIG: readonly Tab<ListingPriorityTabKey>[] = [
  { tabKey: ListingPriorityTabKeys.Sale, title: 'featured_agent.priority.sale' },
  { tabKey: ListingPriorityTabKeys.Rent, title: 'featured_agent.priority.rent' }
]
export const LISTING_PRIORITY_ROUTES = routesOf(LISTING_PRIORITY_TABS_CONFIG)
