import { late } from '@vimble/foundation/late'
import {
  SCOUTVALE_FILTER_SCREEN,
  SCOUTVALE_SEARCH_RESULT_SCREEN,
  SCOUTVALE_SEARCH_SCREEN
} from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'
import { mainHeaderOptions } from '../../kit/header-options/mainHeaderOptions'
import { en } from './results/texts/en'
import type { ScoutvaleStore } from './ScoutvaleStore'

type ResultsTexts = typeof en
declare module '../../base/texts/Texts' {
  interface Texts extends ResultsTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    [SCOUTVALE_FILTER_SCREEN]: object | undefined
    /** `onSelectionChange` is called with the name of the place that the agent has chosen. */
    [SCOUTVALE_SEARCH_SCREEN]: { initialValue: string; onSelectionChange: (location: string) => void }
    [SCOUTVALE_SEARCH_RESULT_SCREEN]: object | undefined
  }
}

declare module '../../stores/Stores' {
  interface Stores {
    scoutvaleStore: ScoutvaleStore
  }
}

const ScoutvaleResultsScreenNavigationWrapper = late(
  async () => (await import('./results/ScoutvaleResultsScreen')).ScoutvaleResultsScreen
)

export const scoutvale: Feature = {
  texts: { en },
  mainScreens: {
    [SCOUTVALE_SEARCH_RESULT_SCREEN]: {
      component: ScoutvaleResultsScreenNavigationWrapper,
      options: ({ formatMessage }) => mainHeaderOptions(formatMessage({ id: 'scoutvale.results.title' }))
    }
  },
  stores: {
    scoutvaleStore: {
      turn: 19,
      make: ({ auth, appState }) => {
        const { ScoutvaleStore } = require('./ScoutvaleStore') as typeof import('./ScoutvaleStore')
        return new ScoutvaleStore(auth, appState)
      }
    }
  }
}
