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
      currentStep,
      setCurrentStep,
      /** Null until a new listing has been saved for the first time. */
      listingId,
      setListingId,
      /** Whether the agent is editing a single step, opened from another screen. */
      isEditMode,
      setIsEditMode,
      /** The section of the step to scroll to. */
      autoScrollSection,
      setAutoScrollSection,
      reachedLastStep,
      setReachedLastStep,
      /** Whether the selected property type differs from the saved one. */
      isDifferentPropertyType,
      setIsDifferentPropertyType,
      /** Whether the agent can report an issue with a building. */
      showLocationIssue,
      setShowLocationIssue,
      listingStatus,
      setListingStatus,
      accountExpired,
      setAccountExpired,
      /** Whether the listing is being saved. */
      submittingLoading,
      setSubmittingLoading,
      /** Set when the agent leaves the editor with a new draft. The listings screen resets it. */
      successSaveDraft,
      setSuccessSaveDraft,
      /** Identifies the current use of the editor. Set to a new object each time the editor opens. */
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
  /** Clears the search and the place selected in it. */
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
  /** Clears the listing. `keepsTier` keeps the selected tier, which a screen below may still need. */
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

/** State of the newer listing editor, including the tier selected when upgrading an existing listing. */
export const [ListingCreationProvider, useListingsCreation, useListingsCreationNow] = createSharedState(
  useListingCreation,
  'useListingsCreation must be used within a ListingCreationProvider'
)

export type ListingCreation = ReturnType<typeof useListingCreation>
