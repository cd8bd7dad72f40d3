import type { EditedListing } from '../listing/EditedListing'
import type { ListingInput } from '../listing/ListingInput'
import type { SavedListing } from '../listing/mutations'

/**
 * Why a step is saved: "edit" if only this step was opened, "jump" if the agent has selected another step, "stay" if
 * the agent doesn't leave this one.
 */
export type SavePurpose = 'next' | 'back' | 'jump' | 'draft' | 'edit' | 'stay'

export interface StepForm {
  /** Fills the form with the saved listing. The form is shown once this completes. Not called for a new listing. */
  fill: (listing: EditedListing) => unknown
  /** Returns the current input of the whole step, which may be incomplete. */
  toInput: () => ListingInput
  /**
   * Returns whether the form is valid, and shows errors at the fields. Called before Next and before saving an edit.
   */
  check?: () => boolean
  /** Whether the agent may jump to another step. Defaults to true. */
  mayJump?: boolean
  /** Whether there are changes that `toInput` doesn't return yet, such as a running upload. */
  hasMore?: boolean
  /** Completes everything that a save depends on, such as uploads. Resolve to false to cancel the save. */
  beforeSave?: (purpose: SavePurpose) => Promise<boolean>
  /** Called if the agent doesn't want to wait for `beforeSave` any longer. */
  stopWaiting?: () => void
  /** Called after a save, before the agent leaves the step. */
  afterSave?: (purpose: SavePurpose, saved: SavedListing) => unknown
}
