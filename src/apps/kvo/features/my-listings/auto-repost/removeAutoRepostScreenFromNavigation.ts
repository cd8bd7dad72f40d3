import { AUTO_REPOST } from '../../../base/constants/screenNames'
import type { ScreenNavigation } from '../../../base/navigation/Routes'

/** Once the auto-repost exists, removes the screen on which it was set up from the way back. */
export function removeAutoRepostScreenFromNavigation(navigation: Pick<ScreenNavigation, 'getState' | 'reset'>): void {
  const state = navigation.getState()
  const routes = state.routes.filter(({ name }) => name !== AUTO_REPOST)
  if (routes.length === state.routes.length) return
  const index = Math.min(Math.max(state.index - 1, 1), routes.length - 1)
  navigation.reset({ ...state, routes, index })
}
