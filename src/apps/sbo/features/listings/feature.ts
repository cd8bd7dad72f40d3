import { LISTINGS_NAVIGATOR } from '../../base/navigation/screenNames'
import { type Feature, ignoreInLinks } from '../../kit/Feature'
import { lazyScreen } from '../../kit/lazyScreen'
import { ListingsNavigator } from './ListingsNavigator'
import { ListingsProvider } from './ListingsProvider'
import { Listing } from './overview/lazyListing'
import type { ListingsRoutes } from './routes'
import { texts } from './texts'
import { useListingsBarItem } from './useListingsBarItem'

type ListingsTexts = typeof texts
declare module '../../base/texts/Texts' {
  interface Texts extends ListingsTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes extends ListingsRoutes {}
}

/** The agent's listings, and the actions on them. */
export const listings: Feature = {
  texts,
  tabs: {
    [LISTINGS_NAVIGATOR]: {
      component: ListingsNavigator,
      screens: ['Listings', 'Listing'],
      label: 'listings',
      testId: 'listings-tab',
      useBarItem: useListingsBarItem
    }
  },
  rootScreens: {
    ListingAbove: { component: Listing },
    Filter: { component: lazyScreen('filters', async () => (await import('./filter/ListingsFilter')).ListingsFilter) },
    ErrorList: { component: lazyScreen('listings', async () => (await import('./bulk/ErrorList')).ErrorList) }
  },
  links: {
    Listings: { path: 'listings', parse: ignoreInLinks('isSpecialistSearch', 'searchParams', 'searchText') }
  },
  Provider: ListingsProvider
}
