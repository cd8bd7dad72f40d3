import { CREDIT_HISTORY } from '../../base/navigation/screenNames'
import { type Feature, ignoreInLinks } from '../../kit/Feature'
import { lazyScreen } from '../../kit/lazyScreen'
import type { FiltersState } from './FiltersState'
import { texts } from './texts'

type CreditHistoryTexts = typeof texts
declare module '../../base/texts/Texts' {
  interface Texts extends CreditHistoryTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    /** `counter` is the number of active filters. */
    [CREDIT_HISTORY]: { filtersState: FiltersState; counter: number } | undefined
    CreditHistoryFilters: { filtersState?: FiltersState }
  }
}

export const creditHistory: Feature = {
  texts,
  rootScreens: {
    CreditHistoryFilters: {
      component: lazyScreen(
        'credit_history_filters',
        async () => (await import('./CreditHistoryFilters')).CreditHistoryFilters
      )
    }
  },
  drawerScreens: {
    [CREDIT_HISTORY]: {
      component: lazyScreen('credit_history', async () => (await import('./CreditHistory')).CreditHistory)
    }
  },
  links: { [CREDIT_HISTORY]: { path: 'creditConsumptionReport', parse: ignoreInLinks('filtersState', 'counter') } }
}
