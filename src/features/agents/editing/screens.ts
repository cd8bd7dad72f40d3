import { type LazyScreens, lazyScreen } from '../navigation/lazyScreen'
import { Screen } from '../navigation/Screen'

export const editingScreens = {
  [Screen.AddFeedback]: lazyScreen(async () => (await import('./feedback/AddFeedback')).AddFeedback),
  [Screen.Awards]: lazyScreen(async () => (await import('./awards/AwardsScreen')).AwardsScreen),
  [Screen.EditFeaturedReview]: lazyScreen(
    async () => (await import('./featured-review/EditFeaturedReviewScreen')).EditFeaturedReviewScreen
  ),
  [Screen.EditHighlightedListings]: lazyScreen(
    async () => (await import('./highlighted-listings/EditHighlightedListings')).EditHighlightedListings
  ),
  [Screen.EditJobTitle]: lazyScreen(async () => (await import('./job-title/ChangeJobTitle')).ChangeJobTitle),
  [Screen.EditLanguages]: lazyScreen(async () => (await import('./languages/EditLanguages')).EditLanguages),
  [Screen.EditSkills]: lazyScreen(async () => (await import('./skills/EditSkills')).EditSkills),
  [Screen.EditSpecialisationsDetails]: lazyScreen(
    async () => (await import('./specialisations/EditSpecialisations')).EditSpecialisations
  )
} satisfies LazyScreens
