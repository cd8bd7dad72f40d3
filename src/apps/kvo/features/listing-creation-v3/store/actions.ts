import type { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import type { DeepPartial, ListingData, Medium } from './ListingData'
import type { EventPath, FieldPath } from './paths'
import type {
  AiDescriptionGenerationStatus,
  CoverMedia,
  EventsState,
  GalleryState,
  Layout,
  ListingPricesResponse,
  ListingState,
  ModuleName,
  ModuleRecord,
  PriceInsightsResponse,
  PriceInsightsStatus,
  Project,
  ScrollTarget
} from './states'

/** The actions of a slice, derived from a map of their payloads. */
export type ActionOf<Payloads> = {
  [T in keyof Payloads]: undefined extends Payloads[T]
    ? { type: T; payload?: Payloads[T] }
    : { type: T; payload: Payloads[T] }
}[keyof Payloads]

export const AppActions = {
  UpdateLoadingMessageId: 'UPDATE_LOADING_MESSAGE_ID',
  UpdateActiveModule: 'UPDATE_ACTIVE_MODULE',
  UpdateModulesStatus: 'UPDATE_MODULES_STATUS',
  UpdateModule: 'UPDATE_MODULE',
  UpdateModuleValidationStatus: 'UPDATE_MODULE_VALIDATION_STATUS',
  UpdateProjectDetails: 'UPDATE_PROJECT_DETAILS',
  UpdateFieldPosition: 'UPDATE_FIELD_POSITION',
  UpdateScrollableErrorField: 'UPDATE_SCROLLABLE_ERROR_FIELD',
  SetGalleryModuleValidation: 'SET_GALLERY_MODULE_VALIDATION',
  SetGallerySuspendedImagesValidation: 'SET_GALLERY_SUSPENDED_IMAGES_VALIDATION',
  SetGallerySuspendImagesModalVisibility: 'SET_GALLERY_SUSPEND_IMAGES_MODAL_VISIBILITY',
  SetGallerySuspendImagesModalVisibilityIgnore: 'SET_GALLERY_SUSPEND_IMAGES_MODAL_VISIBILITY_IGNORE'
} as const

/** A move to another module (step). With `skip`, nothing is validated or saved. */
export interface Move {
  moduleIndex: number
  skip?: boolean
}

export interface AppPayloads {
  [AppActions.UpdateLoadingMessageId]: string
  [AppActions.UpdateActiveModule]: Move
  [AppActions.UpdateModulesStatus]: { errorModules: readonly ModuleName[]; ignoredModules?: readonly ModuleName[] }
  [AppActions.UpdateModule]: { moduleIndex: number } & Pick<ModuleRecord, 'status' | 'validate'>
  [AppActions.UpdateModuleValidationStatus]: { moduleIndex: number; validate: boolean }
  [AppActions.UpdateProjectDetails]: Project | null
  [AppActions.UpdateFieldPosition]: { field: ScrollTarget; layout: Layout }
  /** The field to scroll to. Reset it to null afterwards, or the flow couldn't scroll to the same field again. */
  [AppActions.UpdateScrollableErrorField]: ScrollTarget | null
  [AppActions.SetGalleryModuleValidation]: boolean
  [AppActions.SetGallerySuspendedImagesValidation]: { suspendedImages: number }
  [AppActions.SetGallerySuspendImagesModalVisibility]: boolean
  [AppActions.SetGallerySuspendImagesModalVisibilityIgnore]: boolean
}
export type AppAction = ActionOf<AppPayloads>

export const ListingActions = {
  UpdateListingProperty: 'UPDATE_LISTING_PROPERTY',
  UpdateListingData: 'UPDATE_LISTING_DATA',
  ResetListing: 'RESET_LISTING',
  ResetPropertyFloorplans: 'RESET_PROPERTY_FLOORPLANS',
  CreateListing: 'CREATE_LISTING',
  UpdateCeaRegistrationDetails: 'UPDATE_CEA_REGISTRATION_DETAILS',
  UpdateListingAfterFetching: 'UPDATE_LISTING_AFTER_FETCHING',
  UpdateTemperaryLocation: 'UPDATE_TEMPERARY_LOCATION',
  UpdateFieldError: 'UPDATE_FIELD_ERROR',
  RemoveFieldError: 'REMOVE_FIELD_ERROR',
  AddMedia: 'ADD_MEDIA',
  RemoveMedia: 'REMOVE_MEDIA',
  UpdateMedia: 'UPDATE_MEDIA',
  SetAsCoverPhoto: 'SET_AS_COVER_PHOTO',
  SetAsCoverVideo: 'SET_AS_COVER_VIDEO',
  UpdateListingPrices: 'UPDATE_LISTING_PRICES',
  UpdateNotFound: 'UPDATE_NOT_FOUND',
  UpdateEditListing: 'UPDATE_EDIT_LISTING',
  UpdateCoverMedia: 'UPDATE_COVER_MEDIA',
  ResetCoverMedia: 'RESET_COVER_MEDIA',
  UpdateSavedChanges: 'UPDATE_SAVED_CHANGES',
  MergeServerChanges: 'MERGE_SERVER_CHANGES'
} as const

export interface ListingPayloads {
  [ListingActions.UpdateListingProperty]: { key: FieldPath; value: unknown }
  [ListingActions.UpdateListingData]: DeepPartial<ListingData>
  [ListingActions.ResetListing]: undefined
  [ListingActions.ResetPropertyFloorplans]: undefined
  [ListingActions.CreateListing]: ListingData
  [ListingActions.UpdateCeaRegistrationDetails]: { salespersonName: string; isValidCeaNo: boolean } | undefined
  [ListingActions.UpdateListingAfterFetching]: { listingData: DeepPartial<ListingData>; locale: string }
  [ListingActions.UpdateTemperaryLocation]: boolean
  [ListingActions.UpdateFieldError]: { field: FieldPath; error: NonNullable<ListingState['errors'][FieldPath]> }
  [ListingActions.RemoveFieldError]: { field: FieldPath }
  [ListingActions.AddMedia]: { section: MediaSection; item: Medium }
  [ListingActions.RemoveMedia]: { section: MediaSection; id: number }
  [ListingActions.UpdateMedia]: { section: MediaSection; item: Medium }
  [ListingActions.SetAsCoverPhoto]: Medium
  [ListingActions.SetAsCoverVideo]: Medium
  [ListingActions.UpdateListingPrices]: ListingPricesResponse | undefined
  [ListingActions.UpdateNotFound]: boolean
  [ListingActions.UpdateEditListing]: boolean
  [ListingActions.UpdateCoverMedia]: { mediaType: CoverMedia['mediaType']; mediaId: number }
  [ListingActions.ResetCoverMedia]: undefined
  /** Value of the `changes` counter when the saved version was sent. */
  [ListingActions.UpdateSavedChanges]: number
  /** `fetchedData` is the server's current version. `data` is the same version with the agent's changes. */
  [ListingActions.MergeServerChanges]: { fetchedData: ListingData; data: ListingData }
}

/** `isAutomatic` marks changes by the app itself, which don't count as unsaved. */
export type ListingAction = ActionOf<ListingPayloads> & { isAutomatic?: boolean }

export const EventsActions = { UpdateEventProperty: 'UPDATE_EVENT_PROPERTY' } as const
export interface EventsPayloads {
  [EventsActions.UpdateEventProperty]: { key: EventPath | keyof EventsState; value: unknown }
}
export type EventsAction = ActionOf<EventsPayloads>

export const ExperimentsAction = {
  UpdateAiDescripton: 'UPDATE_AI_DESCRIPTION',
  UpdateAiDescriptonTotalAttempts: 'UPDATE_AI_DESCRIPTION_TOTAL_ATTEMPTS',
  UpdateAiDescriptionStatus: 'UPDATE_AI_DESCRIPTION_STATUS',
  UpdateAiDescriptionError: 'UPDATE_AI_DESCRIPTION_ERROR'
} as const

export interface AiDescriptionAttempts {
  remainingAttempts: number
  totalAttempts: number
}

export interface AiDescriptionResponse extends AiDescriptionAttempts {
  headline: string
  text: string
}

export interface ExperimentsPayloads {
  [ExperimentsAction.UpdateAiDescripton]: AiDescriptionResponse
  [ExperimentsAction.UpdateAiDescriptonTotalAttempts]: AiDescriptionAttempts
  [ExperimentsAction.UpdateAiDescriptionStatus]: AiDescriptionGenerationStatus
  [ExperimentsAction.UpdateAiDescriptionError]: string | undefined
}
export type ExperimentsDispatched = ActionOf<ExperimentsPayloads>

export const PriceInsightsActions = {
  UpdatePriceInsights: 'UPDATE_PRICE_INSIGHTS',
  ResetPriceInsights: 'RESET_PRICE_INSIGHTS',
  UpdatePriceInsightsStatus: 'UPDATE_PRICE_INSIGHTS_STATUS'
} as const
export interface PriceInsightsPayloads {
  [PriceInsightsActions.UpdatePriceInsights]: PriceInsightsResponse | undefined
  [PriceInsightsActions.ResetPriceInsights]: undefined
  [PriceInsightsActions.UpdatePriceInsightsStatus]: PriceInsightsStatus
}
export type PriceInsightsAction = ActionOf<PriceInsightsPayloads>

export const GalleryActions = { UpdateGallery: 'UPDATE_GALLERY' } as const
export interface GalleryPayloads {
  /** Merged into the current state, so that an update of one section keeps the others. */
  [GalleryActions.UpdateGallery]: DeepPartial<GalleryState>
}
export type GalleryAction = ActionOf<GalleryPayloads>
