import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import type {
  AiVideoCtaLocationEnum,
  MediaUploadCardStatus
} from '@feature/listing-creation/draft/media/mediaConstants'
import type { ProjectDetails } from '@service/project-details/ProjectDetails'
import { Module, ModuleStatus } from '../../../base/constants/listingModules'
import { initialListing, type ListingData, type ProjectMedium } from './ListingData'
import type { FieldPath } from './paths'

/** Name of one of the flow's seven steps. The code calls the steps "modules". */
export type ModuleName = (typeof Module)[keyof typeof Module]

export interface ModuleRecord {
  name: ModuleName
  status: (typeof ModuleStatus)[keyof typeof ModuleStatus]
  /** Whether empty required fields show an error. */
  validate: boolean
}

/** Position within the parent view, and size, in points. */
export interface Layout {
  x: number
  y: number
  width: number
  height: number
}

/** What the flow can scroll to: a field, or the photos, which have no field. */
export type ScrollTarget = FieldPath | 'gallery.images'

export type Project = Omit<ProjectDetails, 'media'> & {
  media: Omit<ProjectDetails['media'], 'siteplans'> & { siteplans: ProjectMedium[] }
}

export interface AppState {
  activeModuleIndex: number
  modules: ModuleRecord[]
  /** Text ID for the loader that covers the flow. Empty while there is no loader. */
  loadingMessageId: string
  projectDetail: Project | null
  fieldPositions: { [P in ScrollTarget]?: Layout }
  scrollableErrorField: ScrollTarget | null
  galleryModuleValidation: { hasMinimumImages: boolean; suspendedImages: number }
  supendedImagesModal: { isVisible: boolean; ignoreSuspendedImages: boolean }
}

export const appInitialState: AppState = {
  activeModuleIndex: 0,
  modules: Object.values(Module).map((name, index) => ({
    name,
    status: index === 0 ? ModuleStatus.Incomplete : ModuleStatus.Disabled,
    validate: false
  })),
  loadingMessageId: '',
  projectDetail: null,
  fieldPositions: {},
  scrollableErrorField: null,
  galleryModuleValidation: { hasMinimumImages: true, suspendedImages: 0 },
  supendedImagesModal: { isVisible: false, ignoreSuspendedImages: false }
}

export interface CoverMedia {
  mediaType: 'image' | 'video'
  id: number | null
}

/** Prices for posting and reposting the listing. */
export interface ListingPricesResponse {
  errors?: unknown[]
  result?: { charges?: { activate?: number; repost?: number } }
}

export interface ListingState {
  data: ListingData
  /** Whether the building was entered by hand, because it isn't in the project database. */
  isTemporaryProperty: boolean
  /** 1 once the CEA register has confirmed the number. */
  isValidAlternateCeaRegistrationNumber: 0 | 1
  isEditListing: boolean
  /** Whether the prices couldn't be loaded. */
  notFound: boolean
  errors: { [P in FieldPath]?: { messageId: string; validate: boolean } }
  listingPrices?: ListingPricesResponse
  coverMedia: CoverMedia
  /** The listing as last read from the server. */
  fetchedData: ListingData | null
  /** Number of changes that the agent has made since the editor opened. `savedChanges` counts those that are saved. */
  changes: number
  savedChanges: number
}

export const listingInitialState: ListingState = {
  data: initialListing,
  isTemporaryProperty: false,
  isValidAlternateCeaRegistrationNumber: 0,
  isEditListing: false,
  notFound: false,
  errors: {},
  coverMedia: { mediaType: 'image', id: null },
  fetchedData: null,
  changes: 0,
  savedChanges: 0
}

export const agentInitialState = { creditsBalance: 0 }
export type AgentState = typeof agentInitialState

/** Data about the editing session, for analytics. */
export interface EventsState {
  priceInsightsClicks: number
  isSuggestedPriceUpdated: boolean
  isAiDescriptionAutofillUsed: boolean
  aiDescriptionAutofillAttempts: number
  autoTaggedMedia: number[]
  manualTagCount: number
  autoTagModifiedCount: number
  appealedMedia: number[]
  rotatedMedia: number[]
  deletedImagesCount: number
  hasAiVideoGenerationIntent: boolean
  aiVideoCTALocation: AiVideoCtaLocationEnum | null
  maxSizeHitSections: MediaSection[]
  maxLimitHitSections: MediaSection[]
  /** True if there are enough photos, despite its name, which analytics expect. */
  needMoreImages: boolean
  finalCharge: number
}

export const eventsInitialState: EventsState = {
  priceInsightsClicks: 0,
  isSuggestedPriceUpdated: false,
  isAiDescriptionAutofillUsed: false,
  aiDescriptionAutofillAttempts: 0,
  autoTaggedMedia: [],
  manualTagCount: 0,
  autoTagModifiedCount: 0,
  appealedMedia: [],
  rotatedMedia: [],
  deletedImagesCount: 0,
  hasAiVideoGenerationIntent: false,
  aiVideoCTALocation: null,
  maxSizeHitSections: [],
  maxLimitHitSections: [],
  needMoreImages: false,
  finalCharge: 0
}

export const AiDescriptionGenerationStatus = {
  Idle: 'IDLE',
  Loading: 'LOADING',
  Success: 'SUCCESS',
  Error: 'ERROR'
} as const
export type AiDescriptionGenerationStatus =
  (typeof AiDescriptionGenerationStatus)[keyof typeof AiDescriptionGenerationStatus]

export interface ExperimentsState {
  aiDescription: {
    status: AiDescriptionGenerationStatus
    headline: string | null
    description: string | null
    executionTime: number | null
    feedback: string | null
    error: string | null
    /** How often the agent can still generate a description. Null until loaded. */
    remainingAttempts: number | null
    totalAttempts: number | null
  }
}

export const experimentsInitialState: ExperimentsState = {
  aiDescription: {
    status: AiDescriptionGenerationStatus.Idle,
    headline: null,
    description: null,
    executionTime: null,
    feedback: null,
    error: null,
    remainingAttempts: null,
    totalAttempts: null
  }
}

export const PriceInsightsStatus = {
  Empty: 'Empty',
  Processing: 'Processing',
  Success: 'Success',
  NotAvailable: 'NotAvailable',
  Error: 'Error'
} as const
export type PriceInsightsStatus = (typeof PriceInsightsStatus)[keyof typeof PriceInsightsStatus]

export interface PriceInsightsResponse {
  proxyPrice?: number
  competitionMedianPrice?: number
  transactionsData?: { medianTransactedPrice?: number; lastTransaction?: { price?: number } }
}

export interface PriceInsightsState {
  status: PriceInsightsStatus
  insights: PriceInsightsResponse | null
}

export const priceInsightsInitialState: PriceInsightsState = { status: PriceInsightsStatus.Empty, insights: null }

/** Upload cards and running uploads. Uploads continue when the agent leaves the gallery. */
export interface GalleryState {
  mediaUploadCardsState: {
    [S in MediaSection]?: {
      subHeading: string
      status: MediaUploadCardStatus
      /** Result of `cardContentKey` when the upload failed. If the key has changed since, the error is outdated. */
      contentKey?: string
    }
  }
  /** Number of running uploads by section. */
  uploading: Record<MediaSection, number>
  /** Number of selections from the phone whose files aren't uploading yet. */
  selections: number
  /** IDs of the photos that are getting an automatic caption. */
  taggedMedia: number[]
  isAiVideoRequested: boolean
}

const none = {
  [MediaSection.Photo]: 0,
  [MediaSection.Video]: 0,
  [MediaSection.VirtualTour]: 0,
  [MediaSection.FloorPlan]: 0
}

export const galleryInitialState: GalleryState = {
  mediaUploadCardsState: {},
  uploading: none,
  selections: 0,
  taggedMedia: [],
  isAiVideoRequested: false
}
