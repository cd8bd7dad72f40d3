import type { Feature } from '../../kit/Feature'
import { lazyScreen } from '../../kit/lazyScreen'
import type { SelectorParams } from './SelectorScreen'
import { texts } from './texts'

type SelectorTexts = typeof texts
declare module '../../base/texts/Texts' {
  interface Texts extends SelectorTexts {}
}
declare module '../../base/navigation/Routes' {
  interface Routes {
    SelectorScreen: { params: SelectorParams }
    AddBuildingName: { text: string }
  }
}

/** Screens to search for an agent, an organisation or a place. */
export const selector: Feature = {
  texts,
  rootScreens: {
    SelectorScreen: { component: lazyScreen('search', async () => (await import('./SelectorScreen')).SelectorScreen) },
    AddBuildingName: {
      component: lazyScreen('add_building_name', async () => (await import('./AddBuildingName')).AddBuildingName)
    }
  }
}
