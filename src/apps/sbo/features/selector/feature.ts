import { late } from '@vimble/foundation/late'
import type { Feature } from '../../kit/Feature'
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

/** Screens on which the agent searches for one agent, organisation or place. */
export const selector: Feature = {
  texts,
  rootScreens: {
    SelectorScreen: { component: late(async () => (await import('./SelectorScreen')).SelectorScreen) },
    AddBuildingName: { component: late(async () => (await import('./AddBuildingName')).AddBuildingName) }
  }
}
