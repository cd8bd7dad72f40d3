import { gql, type TypedDocumentNode } from '@apollo/client'
import { commonFragments } from '../../../base/graphql/commonFragments'
import type { EditedListing } from './EditedListing'
import { stepFragments } from './stepFragments'

/** Parts of the listing to load. */
export type StepFlags = Partial<Record<'isStep1' | 'isStep2' | 'isStep3' | 'isStep4', true>>

const flags: (StepFlags | undefined)[] = [
  undefined,
  { isStep1: true },
  { isStep2: true },
  { isStep3: true },
  { isStep4: true }
]

/** Returns the query variables that select the fields for a step of the newer listing editor. */
export const stepQueryVariables = (step: number): StepFlags | undefined => flags[step]

/** Loads the parts of a listing that a step shows. */
export const LISTING_QUERY: TypedDocumentNode<{ listing?: EditedListing | null }, { id: string } & StepFlags> = gql`
  query listingQuery(
    $id: ID!
    $isStep1: Boolean = false
    $isStep2: Boolean = false
    $isStep3: Boolean = false
    $isStep4: Boolean = false
  ) {
    listing(id: $id) {
      ...AnalyticsFragment
      ...MandatoryFieldFragment
      ...ListingTypeFragment @include(if: $isStep1)
      ...LocationFragment @include(if: $isStep1)
      ...ListingTypeFragment @include(if: $isStep2)
      ...PropertyDetailsFragment @include(if: $isStep2)
      ...MediaDescriptionFragment @include(if: $isStep3)
      ...UpgradePublishFragment @include(if: $isStep4)
    }
  }
  ${commonFragments.analytics.fragment}
  ${commonFragments.mandatoryField.fragment}
  ${stepFragments.listingType}
  ${stepFragments.location}
  ${stepFragments.propertyDetails}
  ${stepFragments.descriptionMedia}
  ${stepFragments.upgradePublish}
`
