import { AnalyticsString } from '../../../base/analytics/AnalyticsString'
import {
  LISTING_CREATION_STEP1,
  LISTING_CREATION_STEP2,
  LISTING_CREATION_STEP3,
  LISTING_CREATION_STEP4
} from '../../../base/navigation/screenNames'
import type { TextId } from '../../../base/texts/Texts'
import { STEPS_PRESENT } from '../../../stores/listing-creation/constants'
import { STEP } from '../../../stores/listing-editor/steps'
import { type StepFlags, stepQueryVariables } from '../listing/LISTING_QUERY'

const { eventLabel, screen } = AnalyticsString

export interface EditorStep {
  editor: 'newer' | 'older'
  /** Starts at 1. */
  number: number
  route: (typeof newerRoutes)[number] | (typeof STEP)[keyof typeof STEP]
  title: TextId
  /** Parts of the listing that the step loads. */
  flags: StepFlags
  /** Name of the step in analytics events. */
  label: string
  /** Name of the step in analytics events if the agent goes back or saves a draft. Defaults to `label`. */
  labelOnLeaving?: string
  screen: string
}

const newerRoutes = [
  LISTING_CREATION_STEP1,
  LISTING_CREATION_STEP2,
  LISTING_CREATION_STEP3,
  LISTING_CREATION_STEP4
] as const
const newerLabels = [
  eventLabel.listingCreationStep1,
  eventLabel.listingCreationStep2,
  eventLabel.listingCreationStep3,
  eventLabel.listingCreationStep4
]
const newerScreens = [screen.location, screen.propertyDetails, screen.descriptionMedia, screen.upgradeReview]

/**
 * Data to load for the step with the property type. Includes the property details, because a new type clears some of
 * them, and the agent may switch back to the old type.
 */
const typeFlags: StepFlags = { isStep1: true, isStep2: true }

const newer = STEPS_PRESENT.map(
  ({ title }, index): EditorStep => ({
    editor: 'newer',
    number: index + 1,
    route: newerRoutes[index]!,
    title,
    flags: index === 0 ? typeFlags : stepQueryVariables(index + 1)!,
    label: newerLabels[index]!,
    screen: newerScreens[index]!
  })
)

const older: EditorStep[] = [
  {
    editor: 'older',
    number: 1,
    route: STEP.listingType,
    title: 'navigation_title_listing_type',
    flags: typeFlags,
    label: eventLabel.step1ListingDetails,
    screen: screen.listingDetails
  },
  {
    editor: 'older',
    number: 2,
    route: STEP.location,
    title: 'navigation_title_location',
    flags: typeFlags,
    label: eventLabel.step2Location,
    screen: screen.location
  },
  {
    editor: 'older',
    number: 3,
    route: STEP.propertyDetails,
    title: 'navigation_title_property_details',
    flags: { isStep2: true },
    label: eventLabel.step3PropertyDetails,
    screen: screen.propertyDetails
  },
  {
    editor: 'older',
    number: 4,
    route: STEP.descriptionMedia,
    title: 'description_and_media',
    flags: { isStep3: true },
    label: eventLabel.step4MediaDescription,
    labelOnLeaving: screen.descriptionMedia,
    screen: screen.descriptionMedia
  },
  {
    editor: 'older',
    number: 5,
    route: STEP.upgradePublish,
    title: 'upgrade_and_review',
    flags: { isStep4: true },
    label: eventLabel.step5UpgradeAndPublish,
    screen: screen.upgradeReview
  }
]

const all = [...newer, ...older]

/** Returns the steps of an editor, in order. */
export const stepsOf = (editor: EditorStep['editor']): EditorStep[] => (editor === 'newer' ? newer : older)

export const stepOf = (route: EditorStep['route']): EditorStep => all.find(step => step.route === route)!
