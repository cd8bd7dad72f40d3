import { useCallback, useMemo, useState } from 'react'
import { createSharedState } from '../createSharedState'
import { useAutosuggestionSearch } from '../places/useAutosuggestionSearch'
import type { ListingStatusCode } from './constants'
import { withTypedTownship } from './StepLocation'
import { useReportLocationIssue } from './useReportLocationIssue'
import { useStep1Hooks } from './useStep1Hooks'
import { useStep2Hooks } from './useStep2Hooks'
import { useStep3Hooks } from './useStep3Hooks'
import { useStep4Hooks } from './useStep4Hooks'

function useFlow() {
  const [currentStep, setCurrentStep] = useState(1)
  const [listingId, setListingId] = useState<string | null>(null)
  const [isEditMode, setIsEditMode] = useState(false)
  const [autoScrollSection, setAutoScrollSection] = useState<string | null>(null)
  const [reachedLastStep, setReachedLastStep] = useState(false)
  const [isDifferentPropertyType, setIsDifferentPropertyType] = useState(false)
  const [showLocationIssue, setShowLocationIssue] = useState(false)
  const [listingStatus, setListingStatus] = useState<ListingStatusCode>()
  const [accountExpired, setAccountExpired] = useState(false)
  const [submittingLoading, setSubmittingLoading] = useState(false)
  const [successSaveDraft, setSuccessSaveDraft] = useState(false)
  const [opening, setOpening] = useState<object>()
  return useMemo(
    () => ({
      /** The step in front. */
      currentStep,
      setCurrentStep,
      /** Missing until a new listing has been saved for the first time. */
      listingId,
      setListingId,
      /** One step of a listing is changed, above the screen that has opened it. */
      isEditMode,
      setIsEditMode,
      /** The part of the step that the agent wants to change. */
      autoScrollSection,
      setAutoScrollSection,
      reachedLastStep,
      setReachedLastStep,
      /** The chosen type is not the saved one. */
      isDifferentPropertyType,
      setIsDifferentPropertyType,
      /** A building can be reported. */
      showLocationIssue,
      setShowLocationIssue,
      listingStatus,
      setListingStatus,
      accountExpired,
      setAccountExpired,
      /** The listing is being saved. */
      submittingLoading,
      setSubmittingLoading,
      /** The agent has left the editor with a new draft; the listings take it down. */
      successSaveDraft,
      setSuccessSaveDraft,
      /** Another one each time that the editor is opened. */
      opening,
      setOpening
    }),
    [
      currentStep,
      listingId,
      isEditMode,
      autoScrollSection,
      reachedLastStep,
      isDifferentPropertyType,
      showLocationIssue,
      listingStatus,
      accountExpired,
      submittingLoading,
      successSaveDraft,
      opening
    ]
  )
}

function useListingCreation() {
  const flow = useFlow()
  const step1 = useStep1Hooks()
  const step2 = useStep2Hooks()
  const step3 = useStep3Hooks()
  const step4 = useStep4Hooks()
  const search = useAutosuggestionSearch()
  const { location, freeTextTownship } = step1
  const address = useMemo(() => withTypedTownship(location, freeTextTownship), [location, freeTextTownship])
  const report = useReportLocationIssue(address)

  const { clearStep1State } = step1
  const { clearSearchInputData } = search
  /** Empties the search, and what was chosen in it. */
  const clearAutosuggestion = useCallback(() => {
    clearStep1State()
    clearSearchInputData()
  }, [clearStep1State, clearSearchInputData])

  const { clearReportLocationIssue } = report
  const { clearStep2State } = step2
  const { clearStep3State } = step3
  const { clearStep4State } = step4
  const {
    setCurrentStep,
    setReachedLastStep,
    setIsEditMode,
    setListingId,
    setAutoScrollSection,
    setIsDifferentPropertyType,
    setShowLocationIssue
  } = flow
  /** Leaves nothing of a listing, but for the tier where a screen beneath may hold it. */
  const clearListing = useCallback(
    (keepsTier: boolean) => {
      setCurrentStep(1)
      setReachedLastStep(false)
      setIsEditMode(false)
      setListingId(null)
      setAutoScrollSection(null)
      setIsDifferentPropertyType(false)
      setShowLocationIssue(false)
      clearAutosuggestion()
      clearReportLocationIssue()
      clearStep2State()
      clearStep3State()
      if (!keepsTier) clearStep4State()
    },
    [
      setCurrentStep,
      setReachedLastStep,
      setIsEditMode,
      setListingId,
      setAutoScrollSection,
      setIsDifferentPropertyType,
      setShowLocationIssue,
      clearAutosuggestion,
      clearReportLocationIssue,
      clearStep2State,
      clearStep3State,
      clearStep4State
    ]
  )
  const clearListingCreationContext = useCallback(() => clearListing(false), [clearListing])

  return useMemo(
    () => ({
      ...report,
      ...search,
      ...flow,
      ...step1,
      ...step2,
      ...step3,
      ...step4,
      clearAutosuggestion,
      clearListing,
      clearListingCreationContext
    }),
    [report, search, flow, step1, step2, step3, step4, clearAutosuggestion, clearListing, clearListingCreationContext]
  )
}

/** The listing that is written in the newer editor, and what was chosen for one that is upgraded. */
export const [ListingCreationProvider, useListingsCreation, useListingsCreationNow] = createSharedState(
  useListingCreation,
  'useListingsCreation must be used within a ListingCreationProvider'
)

export type ListingCreation = ReturnType<typeof useListingCreation>
