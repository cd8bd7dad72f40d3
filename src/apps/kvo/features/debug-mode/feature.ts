import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { isInternal } from '../../base/constants/build'
import { DEBUG_MODE } from '../../base/constants/screenNames'
import type { Feature } from '../../kit/Feature'

declare module '../../base/navigation/Routes' {
  interface Routes {
    [DEBUG_MODE]: undefined
  }
}

const component = lazyComponent(async () => (await import('./DebugModeScreen')).DebugModeScreen)

/** Settings for testers. Agents' builds don't include them. */
export const debugMode: Feature = isInternal ? { rootScreens: { [DEBUG_MODE]: { component } } } : {}
