import { aboutScreens } from '../about/screens'
import { areasScreens } from '../areas/screens'
import { careerScreens } from '../career/screens'
import { coverPreviewScreens } from '../cover/previews/screens'
import { coverScreens } from '../cover/screens'
import { cropScreens } from '../crop/screens'
import { editingScreens } from '../editing/screens'
import { eventsScreens } from '../events/screens'
import { listingsScreens } from '../listings/screens'
import { photoScreens } from '../photo/screens'
import { postsScreens } from '../posts/screens'
import { upgradeScreens } from '../upgrade/screens'
import { type LazyScreens, lazyScreen } from './lazyScreen'
import { Screen } from './Screen'

/** The profile's screens that this app has. Use `hasScreen` to hide buttons that lead to others. */
export const lazyScreens: LazyScreens = {
  [Screen.AgentProfile]: lazyScreen(async () => (await import('../page/AgentProfileScreen')).AgentProfileScreen),
  [Screen.ContentMediaGuidelines]: lazyScreen(
    async () => (await import('../page/ContentMediaGuidelinesScreen')).ContentMediaGuidelinesScreen
  ),
  ...aboutScreens,
  ...areasScreens,
  ...careerScreens,
  ...coverScreens,
  ...coverPreviewScreens,
  ...cropScreens,
  ...editingScreens,
  ...eventsScreens,
  ...listingsScreens,
  ...photoScreens,
  ...postsScreens,
  ...upgradeScreens
}

export const hasScreen = (name: Screen): boolean => lazyScreens[name] !== undefined
