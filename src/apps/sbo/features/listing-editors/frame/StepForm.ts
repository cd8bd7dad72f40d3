import type { EditedListing } from '../listing/EditedListing'
import type { ListingInput } from '../listing/ListingInput'
import type { SavedListing } from '../listing/mutations'

/**
 * Why a step is saved: "edit" for one that was opened by itself, "jump" for another step of the agent's choice, "stay"
 * where the agent does not leave it.
 */
export type SavePurpose = 'next' | 'back' | 'jump' | 'draft' | 'edit' | 'stay'

export interface StepForm {
  /** Takes the saved listing over. The form shows once it has ended. A new listing begins with the form as it is. */
  fill: (listing: EditedListing) => unknown
  /** All that the step sends, as it is now. It may be incomplete. */
  toInput: () => ListingInput
  /** Shows at the fields what is missing or wrong, and says whether all is well. Asked before Next, and before an edit is saved. */
  check?: () => boolean
  /** No field forbids the way to another step. */
  mayJump?: boolean
  /** Something is there that `toInput` does not have yet, such as a running upload. */
  hasMore?: boolean
  /** Ends or asks what has to come before a save. With false, nothing is saved. */
  beforeSave?: (purpose: SavePurpose) => Promise<boolean>
  /** The agent does not want to wait any more for what `beforeSave` waits for. */
  stopWaiting?: () => void
  /** Called before the agent leaves the step. */
  afterSave?: (purpose: SavePurpose, saved: SavedListing) => unknown
}
