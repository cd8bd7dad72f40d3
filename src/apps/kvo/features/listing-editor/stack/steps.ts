import { ListingCreationSteps } from '../../../base/constants/listings'
import {
  EDIT_LISTING_DETAILS,
  EDIT_LISTING_LOCATION,
  EDIT_LISTING_MEDIA,
  EDIT_LISTING_SUMMARY
} from '../../../base/constants/screenNames'
import { Screen } from '../model/Screen'

/** Screen names of the steps. */
export const routeOf = {
  [Screen.Location]: EDIT_LISTING_LOCATION,
  [Screen.UnitDetails]: EDIT_LISTING_DETAILS,
  [Screen.Media]: EDIT_LISTING_MEDIA,
  [Screen.Summary]: EDIT_LISTING_SUMMARY
} as const

const stepNames: Partial<Record<string, Screen>> = {
  ...Object.fromEntries(Object.entries(routeOf).map(([screen, route]) => [route, screen])),
  [ListingCreationSteps.Location]: Screen.Location,
  [ListingCreationSteps.Details]: Screen.UnitDetails,
  [ListingCreationSteps.Gallery]: Screen.Media,
  [ListingCreationSteps.Preview]: Screen.Summary
}

/** Returns the step for a screen name or a value of `ListingCreationSteps`. Defaults to the location. */
export const stepOf = (route?: string): Screen => stepNames[route ?? ''] ?? Screen.Location
