import type { MediaClass } from '../../../base/constants/media'
import type { AppState } from '../../../stores/AppState'
import type { Auth } from '../../../stores/auth/Auth'
import type { ListingMediaRecord, ListingRecord } from '../record/ListingRecord'
import type { RuledEditor } from '../rules/RuledForm'
import type { RuleSet } from '../rules/RuleSet'
import type { EditorSession } from './EditorSession'
import type { FieldRecord } from './FieldRecord'
import type { FailureCallback } from './failures'
import type { recordRequests } from './recordRequests'
import type { Screen } from './Screen'

export type ListingKey = Pick<ListingRecord, 'id' | 'statusCode'>

/** The part of `EditListingContainer` that the steps and requests use. */
export interface Editor extends RuledEditor {
  readonly authStore: Auth
  readonly appStateStore: AppState
  readonly session: EditorSession
  readonly config: RuleSet
  readonly rulesLoaded: Promise<void>
  readonly currentStep: Screen
  readonly requests: ReturnType<typeof recordRequests>
  /** The listing as last loaded or saved. Replaced, never mutated. */
  originalListing: ListingRecord
  /** The listing with the agent's changes. */
  workingCopyListing: ListingRecord
  getScreen(screen: Screen): { hasUnsavedData: boolean; readonly fields: readonly FieldRecord[] }
  switchAnswer(question: string, from: unknown, to: unknown, change: () => void): void
  updatePropertyUnit(): void
  resetToOriginalSelectedFloorPlans(): void
  updateMedia(change: (media: ListingMediaRecord) => Partial<ListingMediaRecord>): void
  removeMediaFromListingObject(mediaId: number, mediaClass: MediaClass): void
  /** Blocks the app with a loader until the work is done or the editor closes. */
  withLoader<T>(work: Promise<T>, isCovering?: boolean): Promise<T>
  validateAll(): Promise<boolean>
  validateCurrentScreen(): Promise<boolean>
  getNextListingInfo(listing: ListingKey): Promise<ListingRecord>
  fetchListingInfo(
    listing: ListingKey,
    onSuccess?: (listing: ListingRecord) => unknown,
    onFailure?: FailureCallback,
    isReplacing?: boolean
  ): Promise<void>
  mergeServerChanges(): Promise<boolean>
  refreshMedia(isNeeded?: boolean): Promise<ListingRecord | undefined>
  refreshMediaLater(): void
  changeServerCopy: ChangeListing
  changeLibrary: ChangeListing
}

type ChangeListing = (
  change: (listing: ListingRecord) => unknown,
  onSuccess?: () => unknown,
  onFailure?: FailureCallback
) => Promise<void>
