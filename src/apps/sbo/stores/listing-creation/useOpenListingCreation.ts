import { openScreen } from '../../base/navigation/openScreen'
import {
  LISTING_CREATION_STEP1,
  LISTING_CREATION_STEP2,
  LISTING_CREATION_STEP3,
  LISTING_CREATION_STEP4
} from '../../base/navigation/screenNames'
import type { ListingStep } from './constants'
import { useBeginListing } from './useBeginListing'
import { useListingsCreation } from './useListingsCreation'

declare module '../../base/navigation/Routes' {
  interface Routes {
    /** Open these screens with `useOpenListingCreation` only, except from within the editor. */
    [LISTING_CREATION_STEP1]: undefined
    [LISTING_CREATION_STEP2]: undefined
    [LISTING_CREATION_STEP3]: undefined
    [LISTING_CREATION_STEP4]: undefined
  }
}

const stepRoutes = {
  Step1: LISTING_CREATION_STEP1,
  Step2: LISTING_CREATION_STEP2,
  Step3: LISTING_CREATION_STEP3,
  Step4: LISTING_CREATION_STEP4
} as const

interface OpenOptions {
  /** Without an ID, starts a new listing. */
  listingId?: string
  /** Edits only this step, and then returns. */
  isEdit?: boolean
  step?: ListingStep
  /** The section of the step to scroll to. */
  section?: string
}

/** Returns a function that opens the newer listing editor. Don't open its screens directly. */
export function useOpenListingCreation() {
  const creation = useListingsCreation()
  const beginListing = useBeginListing()
  return ({ listingId, isEdit = false, step = 'Step1', section }: OpenOptions = {}) => {
    beginListing(isEdit)
    creation.setListingId(listingId ?? null)
    creation.setIsEditMode(isEdit)
    creation.setAutoScrollSection(section ?? null)
    openScreen(stepRoutes[step])
  }
}
