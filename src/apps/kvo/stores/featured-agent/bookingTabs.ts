import { COUNTRY, Countries } from '../../base/constants/build'
import type { TextId } from '../../base/texts/Texts'
import { BookingDuration, type ListingPriorityTabKey, ListingPriorityTabKeys } from './keys'

interface Tab<Key> {
  tabKey: Key
  title: TextId
}

/** As tab views take it; the title is still the id of a text. */
export interface TabRoute<Key = string> {
  key: Key
  title: TextId
}

const routesOf = <Key>(tabs: readonly Tab<Key>[]): TabRoute<Key>[] =>
  tabs.map(({ tabKey, title }) => ({ key: tabKey, title }))

/** For how long slots can be booked. */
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

/** The durations that the agent's features leave; null in Thailand, which has no slots. */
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

/** In days. */
export const getTabDuration = (tabKey: BookingDuration): number => Number.parseInt(tabKey, 10)

/** The lists in which one listing each stands first on a booked slot. */
export const LISTING_PRIORITY_TABS_CONFIG: readonly Tab<ListingPriorityTabKey>[] = [
  { tabKey: ListingPriorityTabKeys.Sale, title: 'featured_agent.priority.sale' },
  { tabKey: ListingPriorityTabKeys.Rent, title: 'featured_agent.priority.rent' }
]
export const LISTING_PRIORITY_ROUTES = routesOf(LISTING_PRIORITY_TABS_CONFIG)
