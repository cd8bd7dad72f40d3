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
    /** Only `useOpenListingCreation` opens them from outside. */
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

interface Opened {
  /** Without it, a new listing. */
  listingId?: string
  /** Changes this one step, and comes back. */
  isEdit?: boolean
  step?: ListingStep
  /** The part of the step that the agent wants to change. */
  section?: string
}

/** The one way into the newer editor. */
export function useOpenListingCreation() {
  const creation = useListingsCreation()
  const beginListing = useBeginListing()
  return ({ listingId, isEdit = false, step = 'Step1', section }: Opened = {}) => {
    beginListing(isEdit)
    creation.setListingId(listingId ?? null)
    creation.setIsEditMode(isEdit)
    creation.setAutoScrollSection(section ?? null)
    openScreen(stepRoutes[step])
  }
}
