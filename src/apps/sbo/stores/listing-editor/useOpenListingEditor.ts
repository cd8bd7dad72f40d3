import { openScreen } from '../../base/navigation/openScreen'
import type { RouteParams } from '../../base/navigation/Routes'
import { useBeginListing } from '../listing-creation/useBeginListing'
import { type LegacyStep, STEP } from './steps'
import { useListingEditor } from './useListingEditor'

interface StepParams {
  /** What the step is called when it is opened by itself. */
  title?: string
}

declare module '../../base/navigation/Routes' {
  interface Routes {
    /** Only `useOpenListingEditor` opens them from outside. */
    LegacyListingType: StepParams | undefined
    LegacyLocation: StepParams | undefined
    /** With the part that the agent wants to change: "tenure", "additional", "highlight" or "facilities". */
    LegacyPropertyDetails: (StepParams & { section?: string }) | undefined
    LegacyDescriptionMedia: StepParams | undefined
    LegacyUpgradePublish: undefined
  }
}

interface Opened<S extends LegacyStep> {
  /** Without it, a new listing. */
  listingId?: string
  /** Changes this one step, and comes back. */
  isEdit?: boolean
  step?: S
  params?: RouteParams<S>[0]
}

/** The one way into the older editor. */
export function useOpenListingEditor() {
  const { update } = useListingEditor()
  const beginListing = useBeginListing()
  return <S extends LegacyStep>({ listingId, isEdit, step, params }: Opened<S> = {}) => {
    beginListing(isEdit === true)
    update({ listingId, isEdit })
    openScreen<LegacyStep>(step ?? STEP.listingType, params as undefined)
  }
}
