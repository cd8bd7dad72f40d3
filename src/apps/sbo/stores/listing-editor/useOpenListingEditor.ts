import { openScreen } from '../../base/navigation/openScreen'
import type { RouteParams } from '../../base/navigation/Routes'
import { useBeginListing } from '../listing-creation/useBeginListing'
import { type LegacyStep, STEP } from './steps'
import { useListingEditor } from './useListingEditor'

interface StepParams {
  /** Title of the step when it is opened on its own. */
  title?: string
}

declare module '../../base/navigation/Routes' {
  interface Routes {
    /** Open these screens with `useOpenListingEditor` only, except from within the editor. */
    LegacyListingType: StepParams | undefined
    LegacyLocation: StepParams | undefined
    /** `section` is the part to scroll to: "tenure", "additional", "highlight" or "facilities". */
    LegacyPropertyDetails: (StepParams & { section?: string }) | undefined
    LegacyDescriptionMedia: StepParams | undefined
    LegacyUpgradePublish: undefined
  }
}

interface OpenOptions<S extends LegacyStep> {
  /** Without an ID, starts a new listing. */
  listingId?: string
  /** Edits only this step, and then returns. */
  isEdit?: boolean
  step?: S
  params?: RouteParams<S>[0]
}

/** Returns a function that opens the older listing editor. Don't open its screens directly. */
export function useOpenListingEditor() {
  const { update } = useListingEditor()
  const beginListing = useBeginListing()
  return <S extends LegacyStep>({ listingId, isEdit, step, params }: OpenOptions<S> = {}) => {
    beginListing(isEdit === true)
    update({ listingId, isEdit })
    openScreen<LegacyStep>(step ?? STEP.listingType, params as undefined)
  }
}
