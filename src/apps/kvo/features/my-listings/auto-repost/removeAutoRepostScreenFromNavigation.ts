import { AUTO_REPOST } from '../../../base/constants/screenNames'
import type { ScreenNavigation } from '../../../base/navigation/Routes'

/** Removes the setup screen from the history once the auto-repost exists, so that going back skips that screen. */
export function removeAutoRepostScreenFromNavigation(navigation: Pick<ScreenNavigation, 'getState' | 'reset'>): void {
  const state = navigation.getState()
  const routes = state.routes.filter(({ name }) => name !== AUTO_REPOST)
  if (routes.length === state.routes.length) return
  const index = Math.min(Math.max(state.index - 1, 1), routes.length - 1)
  navigation.reset({ ...state, routes, index })
}
