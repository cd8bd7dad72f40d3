import { lazyComponent } from '@vimble/foundation/lazyComponent'
import {
  UNIT_DETAILS,
  UNIT_INSIGHTS,
  UNIT_INSIGHTS_CONFIRM_ADDRESS,
  UNIT_INSIGHTS_GRAPH,
  UNIT_INSIGHTS_MISSING_ADDRESS,
  UNIT_INSIGHTS_PROJECT_DETAILS,
  UNIT_INSIGHTS_SIMILAR_TRANSACTIONS,
  UNIT_INSIGHTS_STACK
} from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { en as address } from './address/texts/en'
import type { UnitInsightsData } from './data/UnitInsightsData'
import { en as graph } from './graph/texts/en'
import { en as project } from './project/texts/en'
import { en as search } from './search/texts/en'
import type { ScrollStore } from './sections/ScrollStore'
import { en as similar } from './similar/texts/en'
import { en as summaries } from './summaries/texts/en'
import { en as common } from './texts/en'
import { en as transactions } from './transactions/texts/en'
import { en as unit } from './unit/texts/en'
import { en as unitType } from './unit-type/texts/en'
import { en as valuation } from './valuation/texts/en'

const en = {
  ...common,
  ...search,
  ...address,
  ...unitType,
  ...valuation,
  ...transactions,
  ...graph,
  ...summaries,
  ...similar,
  ...unit,
  ...project
}

type UnitInsightsTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends UnitInsightsTexts {}
}

declare module '../../base/navigation/Routes' {
  interface Routes {
    [UNIT_INSIGHTS]: undefined
    [UNIT_INSIGHTS_CONFIRM_ADDRESS]: undefined
    [UNIT_INSIGHTS_MISSING_ADDRESS]: undefined
    [UNIT_DETAILS]: object | undefined
    [UNIT_INSIGHTS_PROJECT_DETAILS]: undefined
    [UNIT_INSIGHTS_SIMILAR_TRANSACTIONS]: undefined
    [UNIT_INSIGHTS_GRAPH]: undefined
  }
}

declare module '../../stores/Stores' {
  interface Stores {
    unitInsightsData: UnitInsightsData
    scrollStore: ScrollStore
  }
}

/** Feature module with prices and details of single homes and of whole projects. */
export const unitInsights: Feature = {
  texts: { en },
  mainScreens: {
    [UNIT_INSIGHTS_STACK]: {
      component: lazyComponent(async () => (await import('./UnitInsightsStack')).UnitInsightsStack),
      title: 'unit_insights.screen_title'
    }
  },
  pageViews: {
    [UNIT_INSIGHTS]: 'Unit Insights Search',
    [UNIT_INSIGHTS_CONFIRM_ADDRESS]: 'Unit Insights Confirm Address',
    [UNIT_INSIGHTS_MISSING_ADDRESS]: 'Unit Insights Missing Address',
    [UNIT_DETAILS]: 'Unit Insights Unit',
    [UNIT_INSIGHTS_PROJECT_DETAILS]: 'Unit Insights Project',
    [UNIT_INSIGHTS_SIMILAR_TRANSACTIONS]: 'Unit Insights Similar Transactions',
    [UNIT_INSIGHTS_GRAPH]: 'Unit Insights Past Transactions'
  },
  stores: {
    unitInsightsData: {
      make: ({ appState }) => {
        const { UnitInsightsData } = require('./data/UnitInsightsData') as typeof import('./data/UnitInsightsData')
        return new UnitInsightsData(appState)
      }
    },
    scrollStore: {
      clear: store => store.reset(),
      make: () => new (require('./sections/ScrollStore') as typeof import('./sections/ScrollStore')).ScrollStore()
    }
  }
}
