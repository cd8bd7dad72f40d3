import type { StepLocation } from '../../../../stores/listing-creation/StepLocation'
import { useListingsCreation } from '../../../../stores/listing-creation/useListingsCreation'
import type { PlaceLevel } from '../../../../stores/places/SuggestedPlace'
import type { Place } from '../../../../stores/places/Suggestion'
import { useStudio } from '../../../../stores/studio/useStudio'
import { usePreviousAnswers } from '../../frame/usePreviousAnswers'
import type { EditedListing } from '../../listing/EditedListing'
import { type Step, stepOfListing, stepOfPlace } from './placeStep'

/** Returns the IDs of the selected places, the smallest one first. */
const placesOf = ({ property, commercialLot, township, city, state }: StepLocation) =>
  [property, commercialLot, township, city, state].flatMap(({ nanoId }) => nanoId ?? [])

export const isInBuilding = ({ property, commercialLot }: Pick<StepLocation, 'property' | 'commercialLot'>) =>
  Boolean(property.nanoId || commercialLot.nanoId)

/** Returns what the agent has entered since they left a place, which is newer than what they had entered there. */
function enteredSince({ street, block, unit, floor, ...location }: StepLocation) {
  // In a building, these values come from the building.
  if (isInBuilding(location)) return {}
  const { selectedPropertyTypeCode, selectedPropertyGroupTypeCode, selectedPropertyCategoryTypeCode } = location
  const type = { selectedPropertyTypeCode, selectedPropertyGroupTypeCode, selectedPropertyCategoryTypeCode }
  return {
    ...(street && { street }),
    ...((block || unit || floor) && { block, unit, floor }),
    ...(Object.values(type).some(Boolean) && { ...type, storeyTypeCode: location.storeyTypeCode })
  }
}

/** Fills the first step from a place, or from a saved listing. */
export function useFillStep() {
  const creation = useListingsCreation()
  const { appData } = useStudio()
  const formerPlaces = usePreviousAnswers<Step>('place')

  const fill = ({ location, map, stepState, freeTextTownship }: Step) => {
    creation.setLocation(location)
    // Each new pin needs its own key.
    creation.setMap(current => ({ ...map, markerKey: current.markerKey + map.markerKey }))
    creation.setStepState(stepState)
    creation.setFreeTextTownship(freeTextTownship)
    creation.setShowFirstStepFields(true)
  }
  /**
   * Remembers the data of the current place. Returns what the agent has entered at the other one before, if anything.
   */
  function leaveFor(nanoId?: string | null): Step | undefined {
    const { location, map, stepState, freeTextTownship } = creation
    const present = placesOf(location)
    for (const place of present) formerPlaces.set(place, { location, map, stepState, freeTextTownship })
    const isAround = present.slice(1).includes(nanoId ?? '')
    return isAround ? undefined : formerPlaces.get(nanoId)
  }
  return {
    fillFromListing: (listing: EditedListing, options: Parameters<typeof stepOfListing>[1]) =>
      fill(stepOfListing(listing, options)),
    /** Restores the smaller places that belonged to a state or city. Returns false if it wasn't selected before. */
    comeBackTo({ nanoId }: PlaceLevel): boolean {
      const former = leaveFor(nanoId)
      if (!former) return false
      const { state, city, township } = former.location
      const smallest = [township, city].find(level => level.nanoId) ?? state
      creation.setLocation(current => ({
        ...current,
        location: current.location.nanoId ? smallest : current.location,
        ...{ state, city, township }
      }))
      creation.setFreeTextTownship(former.freeTextTownship)
      creation.setMap(current => ({ ...former.map, markerKey: current.markerKey + former.map.markerKey }))
      return true
    },
    fillFromPlace(place: Place) {
      const step = stepOfPlace(place, appData)
      const [chosen] = placesOf(step.location)
      const former = leaveFor(chosen)
      const isBack = former && placesOf(former.location)[0] === chosen
      const since = isInBuilding(step.location) ? {} : enteredSince(creation.location)
      fill(isBack ? { ...former, location: { ...former.location, ...since } } : step)
      creation.setShowLocationIssue(true)
    }
  }
}
