import { lazyComponent } from '@vimble/foundation/lazyComponent'
import {
  SCOUTVALE_FILTER_SCREEN,
  SCOUTVALE_SEARCH_RESULT_SCREEN,
  SCOUTVALE_SEARCH_SCREEN,
  SCOUTVALE_WELCOME_SCREEN
} from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { mainHeaderOptions } from '../../kit/header-options/mainHeaderOptions'
import { en as resultsTexts } from './results/texts/en'
import type { ScoutvaleStore } from './ScoutvaleStore'
import { en } from './texts/en'

type ScoutvaleTexts = typeof en & typeof resultsTexts
declare module '../../base/texts/Texts' {
  interface Texts extends ScoutvaleTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    [SCOUTVALE_FILTER_SCREEN]: object | undefined
    /** Name of the place that was selected before. */
    [SCOUTVALE_SEARCH_SCREEN]: { initialValue: string }
    [SCOUTVALE_SEARCH_RESULT_SCREEN]: object | undefined
  }
}

declare module '../../stores/Stores' {
  interface Stores {
    scoutvaleStore: ScoutvaleStore
  }
}

const Welcome = lazyComponent(
  async () => (await import('./search/ScoutvaleWelcomeScreenNavigationWrapper')).ScoutvaleWelcomeScreenNavigationWrapper
)
const Filters = lazyComponent(
  async () => (await import('./filters/ScoutvaleFilterScreenNavigationWrapper')).ScoutvaleFilterScreenNavigationWrapper
)
const Search = lazyComponent(async () => (await import('./search/ScoutvaleSearchScreen')).ScoutvaleSearchScreen)
const ScoutvaleResultsScreenNavigationWrapper = lazyComponent(
  async () => (await import('./results/ScoutvaleResultsScreen')).ScoutvaleResultsScreen
)

export const scoutvale: Feature = {
  texts: { en: { ...en, ...resultsTexts } },
  mainScreens: {
    [SCOUTVALE_WELCOME_SCREEN]: { component: Welcome, title: 'scoutvale.title' },
    [SCOUTVALE_FILTER_SCREEN]: {
      component: Filters,
      options: ({ formatMessage }) => mainHeaderOptions(formatMessage({ id: 'scoutvale.filters.title' }))
    },
    [SCOUTVALE_SEARCH_SCREEN]: {
      component: Search,
      options: ({ formatMessage }) => mainHeaderOptions(formatMessage({ id: 'scoutvale.search.title' }))
    },
    [SCOUTVALE_SEARCH_RESULT_SCREEN]: {
      component: ScoutvaleResultsScreenNavigationWrapper,
      options: ({ formatMessage }) => mainHeaderOptions(formatMessage({ id: 'scoutvale.results.title' }))
    }
  },
  pageViews: {
    [SCOUTVALE_WELCOME_SCREEN]: 'Scoutvale Welcome',
    [SCOUTVALE_FILTER_SCREEN]: 'Scoutvale Filters',
    [SCOUTVALE_SEARCH_SCREEN]: 'Scoutvale Location',
    [SCOUTVALE_SEARCH_RESULT_SCREEN]: 'Scoutvale Prospects'
  },
  stores: {
    scoutvaleStore: {
      make: ({ auth, appState }) => {
        const { ScoutvaleStore } = require('./ScoutvaleStore') as typeof import('./ScoutvaleStore')
        return new ScoutvaleStore(auth, appState)
      }
    }
  }
}
