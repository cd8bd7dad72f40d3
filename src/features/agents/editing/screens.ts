import { type LateScreens, lateScreen } from '../navigation/lateScreen'
import { Screen } from '../navigation/Screen'

export const editingScreens = {
  [Screen.AddFeedback]: lateScreen(async () => (await import('./feedback/AddFeedback')).AddFeedback),
  [Screen.Awards]: lateScreen(async () => (await import('./awards/AwardsScreen')).AwardsScreen),
  [Screen.EditFeaturedReview]: lateScreen(
    async () => (await import('./featured-review/EditFeaturedReviewScreen')).EditFeaturedReviewScreen
  ),
  [Screen.EditHighlightedListings]: lateScreen(
    async () => (await import('./highlighted-listings/EditHighlightedListings')).EditHighlightedListings
  ),
  [Screen.EditJobTitle]: lateScreen(async () => (await import('./job-title/ChangeJobTitle')).ChangeJobTitle),
  [Screen.EditLanguages]: lateScreen(async () => (await import('./languages/EditLanguages')).EditLanguages),
  [Screen.EditSkills]: lateScreen(async () => (await import('./skills/EditSkills')).EditSkills),
  [Screen.EditSpecialisationsDetails]: lateScreen(
    async () => (await import('./specialisations/EditSpecialisations')).EditSpecialisations
  )
} satisfies LateScreens
