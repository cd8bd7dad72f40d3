import type { CoverMedia } from '@core/agent-profile/AgentProfile'
import type { EditType } from '../about/EditType'
import type { LevelCode } from '../areas/LevelCode'
import type { FeedbackType } from '../person/FeedbackType'
import type { Screen } from './Screen'

/** An image or document that the agent has picked. */
interface Picked {
  uri: string
  /** URI of the whole photo, if `uri` is a crop of it. */
  originalUri?: string
  [field: string]: unknown
}

type Preview = { mode: 'NEW' | 'EXISTING' }

/** Parameters of each screen. */
export type AgentsRoutes = {
  [Screen.AgentProfile]: undefined
  [Screen.ActiveListingMap]: undefined
  [Screen.AddFeedback]: { type: FeedbackType }
  [Screen.Awards]: undefined
  [Screen.CoverMediaScreen]: { data: readonly CoverMedia[]; index?: number }
  /** `label` is the translated name of a transaction type. */
  [Screen.Transactions]: { label: string }
  [Screen.EditProfilePhoto]: { data?: Picked; autoUploadAfterCrop?: boolean } | undefined
  [Screen.EditProfileFrame]: { uri: string }
  [Screen.Post]: { postId: number | string }
  [Screen.EditJobTitle]: undefined
  [Screen.TermsAndConditions]: undefined
  [Screen.ContentMediaGuidelines]: { title: string }
  [Screen.EditLanguages]: undefined
  [Screen.EditSkills]: undefined
  [Screen.EditAboutDetails]: { editType: EditType }
  [Screen.EditFeaturedReview]: undefined
  [Screen.EditOperatesIn]: { levelCode: LevelCode }
  [Screen.EditHighlightedListings]: { listingIds: string[] }
  /** `postId` is the post to edit, if any. */
  [Screen.CreatePost]: { postType: 'PHOTO' | 'DOCUMENT' | 'LINK'; data?: Picked; postId?: number | string }
  [Screen.CreateEvent]: undefined
  [Screen.SelectListing]: undefined
  [Screen.EditSpecialisationsDetails]: undefined
  [Screen.AddBackgroundVideo]: undefined
  [Screen.VideoPreview]: Preview
  [Screen.ImagePreview]: Preview
  [Screen.SlideshowPreview]: Preview
  [Screen.CropImage]: {
    imageUri: string
    aspectRatio?: [width: number, height: number]
    buttonTitle?: string
    returnScreen?: Screen
    returnParams?: { data: object; [name: string]: unknown }
    showDiscardConfirmation?: boolean
  }
  /** `feature` is the translated name of the feature that the agent's subscription package lacks. */
  [Screen.PackUpgrade]: { feature: string }
}
