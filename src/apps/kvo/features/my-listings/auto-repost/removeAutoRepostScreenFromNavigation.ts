import { AUTO_REPOST } from '../../../base/constants/screenNames'
import type { ScreenNavigation } from '../../../base/navigation/Routes'

/** Once an auto-repost is there, the way back does not lead to where it was put together. */
export function removeAutoRepostScreenFromNavigation(navigation: Pick<ScreenNavigation, 'getState' | 'reset'>): void {
  const state = navigation.getState()
  const routes = state.routes.filter(({ name }) => name !== AUTO_REPOST)
  if (routes.length === state.routes.length) return
  const index = Math.min(Math.max(state.index - 1, 1), routes.length - 1)
  navigation.reset({ ...state, routes, index })
}
