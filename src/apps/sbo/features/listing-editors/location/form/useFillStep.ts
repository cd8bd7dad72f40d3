import { useListingsCreation } from '../../../../stores/listing-creation/useListingsCreation'
import type { Place } from '../../../../stores/places/Suggestion'
import { useStudio } from '../../../../stores/studio/useStudio'
import type { EditedListing } from '../../listing/EditedListing'
import { stepOfListing, stepOfPlace } from './placeStep'

/** Puts a place, or a saved listing, into the fields of the first step. */
export function useFillStep() {
  const creation = useListingsCreation()
  const { appData } = useStudio()

  const fill = ({ location, map, stepState, freeTextTownship }: ReturnType<typeof stepOfPlace>) => {
    creation.setLocation(location)
    // A pin that is drawn anew needs a key of its own.
    creation.setMap(current => ({ ...map, markerKey: current.markerKey + map.markerKey }))
    creation.setStepState(stepState)
    creation.setFreeTextTownship(freeTextTownship)
    creation.setShowFirstStepFields(true)
  }
  return {
    fillFromListing: (listing: EditedListing, options: Parameters<typeof stepOfListing>[1]) =>
      fill(stepOfListing(listing, options)),
    fillFromPlace(place: Place) {
      fill(stepOfPlace(place, appData))
      creation.setShowLocationIssue(true)
    }
  }
}
