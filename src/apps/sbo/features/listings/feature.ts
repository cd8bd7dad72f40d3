import { LISTINGS_NAVIGATOR } from '../../base/navigation/screenNames'
import type { Feature } from '../../kit/Feature'
import { ListingsNavigator } from './ListingsNavigator'
import { texts } from './texts'
import { useListingsBarItem } from './useListingsBarItem'

type ListingsTexts = typeof texts
declare module '../../base/texts/Texts' {
  interface Texts extends ListingsTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    Listings: undefined
  }
}

/** The agent's listings, and what can be done with them. */
export const listings: Feature = {
  texts,
  tabs: {
    [LISTINGS_NAVIGATOR]: {
      component: ListingsNavigator,
      screens: ['Listings'],
      label: 'listings',
      testId: 'listings-tab',
      useBarItem: useListingsBarItem
    }
  },
  links: { Listings: 'listings' }
}
