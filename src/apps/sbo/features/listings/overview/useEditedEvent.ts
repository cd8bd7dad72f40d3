import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { Analytics } from '../../../base/analytics/Analytics'
import { AnalyticsString } from '../../../base/analytics/AnalyticsString'
import { useFeatureToggle } from '../../../stores/flags/useFeatureToggle'
import { useListingEditor } from '../../../stores/listing-editor/useListingEditor'
import type { Listing } from '../../../stores/listings/Listing'
import { useListingsManagement } from '../../../stores/listings-management/useListingsManagement'

const { event, eventCategory, eventAction, eventSource, screen } = AnalyticsString

/** Event labels for the steps of Sembrio's two older listing editors. */
const labels: Partial<Record<string, string>> = {
  Step1: screen.location,
  Step2: screen.propertyDetails,
  Step3: screen.descriptionMedia,
  LegacyListingType: screen.listingDetails,
  LegacyLocation: screen.location,
  LegacyPropertyDetails: screen.propertyDetails,
  LegacyDescriptionMedia: screen.descriptionMedia
}

/** Tracks that the agent starts or finishes editing a listing from its overview. */
export const logEdit = (action: 'intent' | 'success', step: string, listing: Listing) =>
  Analytics.logEvent(event.edit, {
    eventCategory: eventCategory.editListing,
    eventAction: eventAction[action],
    eventLabel: labels[step],
    eventSource: eventSource.listingDetails,
    listing
  })

/** Tracks an edit that the agent started from the overview, once it is saved and the agent has returned. */
export function useEditedEvent(listing?: Listing): void {
  const { newListingCreation } = useFeatureToggle().featureFlag ?? {}
  const { updatedStep, setUpdateStep } = useListingsManagement()
  const { editedStep, update } = useListingEditor()
  const isFocused = useIsFocused()
  const step = newListingCreation ? updatedStep : editedStep
  useEffect(() => {
    if (!step || !isFocused) return
    setUpdateStep(null)
    update({ editedStep: undefined })
    // Don't track the edit if the listing hasn't loaded: this overview has just opened, so another listing was edited.
    if (listing) logEdit('success', step, listing)
  }, [step, isFocused, listing, setUpdateStep, update])
}
