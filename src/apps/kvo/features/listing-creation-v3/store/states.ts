import { MediaSection } from '@feature/listing-creation/draft/media/MediaSection'
import type {
  AiVideoCtaLocationEnum,
  MediaUploadCardStatus
} from '@feature/listing-creation/draft/media/mediaConstants'
import type { ProjectDetails } from '@service/project-details/ProjectDetails'
import { Module, ModuleStatus } from '../../../base/constants/listingModules'
import { initialListing, type ListingData, type ProjectMedium } from './ListingData'
import type { FieldPath } from './paths'

export type ModuleName = (typeof Module)[keyof typeof Module]

export interface ModuleRecord {
  name: ModuleName
  status: (typeof ModuleStatus)[keyof typeof ModuleStatus]
  /** Its empty fields show that they are required. */
  validate: boolean
}

/** In the coordinates of the view that scrolls. */
export interface Layout {
  x: number
  y: number
  width: number
  height: number
}

/** A place that can be brought into view; the photos have no field. */
export type ScrollTarget = FieldPath | 'gallery.images'

export type Project = Omit<ProjectDetails, 'media'> & {
  media: Omit<ProjectDetails['media'], 'siteplans'> & { siteplans: ProjectMedium[] }
}

export interface AppState {
  activeModuleIndex: number
  modules: ModuleRecord[]
  /** The text of the loader that covers the flow; empty while nothing does. */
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
  galleryModuleValidation: { hasMinimumImages: false, suspendedImages: 0 },
  supendedImagesModal: { isVisible: false, ignoreSuspendedImages: false }
}

export interface CoverMedia {
  mediaType: 'image' | 'video'
  id: number | null
}

/** What the service charges for the final actions. */
export interface ListingPricesAnswer {
  errors?: unknown[]
  result?: { charges?: { activate?: number; repost?: number } }
}

export interface ListingState {
  data: ListingData
  /** The agent has typed the building in, since the search does not know it. */
  isTemporaryProperty: boolean
  /** 1 once the licence register has confirmed the number. */
  isValidAlternateCeaRegistrationNumber: 0 | 1
  isEditListing: boolean
  /** The prices could not be read. */
  notFound: boolean
  errors: { [P in FieldPath]?: { messageId: string; validate: boolean } }
  listingPrices?: ListingPricesAnswer
  coverMedia: CoverMedia
  /** What was asked for it when it was offered otherwise. */
  formerPrices: Readonly<Record<string, number | null>>
  /** As the service had it when it was last read. */
  fetchedData: ListingData | null
  /** How often the agent has changed what a save sends, and how many of these changes are saved. */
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
  formerPrices: {},
  fetchedData: null,
  changes: 0,
  savedChanges: 0
}

export const agentInitialState = { creditsBalance: 0 }
export type AgentState = typeof agentInitialState

/** What the flow's analytics report of the visit. */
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
    /** Null until they are known. */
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

export interface PriceInsightsAnswer {
  proxyPrice?: number
  competitionMedianPrice?: number
  transactionsData?: { medianTransactedPrice?: number; lastTransaction?: { price?: number } }
}

export interface PriceInsightsState {
  status: PriceInsightsStatus
  insights: PriceInsightsAnswer | null
}

export const priceInsightsInitialState: PriceInsightsState = { status: PriceInsightsStatus.Empty, insights: null }

/** What the gallery's cards say, and what is under way. Uploads go on when the agent leaves the gallery. */
export interface GalleryState {
  mediaUploadCardsState: {
    [S in MediaSection]?: {
      subHeading: string
      status: MediaUploadCardStatus
      /** What the section held when the upload failed. */
      of?: string
    }
  }
  /** Files on their way, by section. */
  uploading: Record<MediaSection, number>
  /** Photos that are being captioned. */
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
  taggedMedia: [],
  isAiVideoRequested: false
}
