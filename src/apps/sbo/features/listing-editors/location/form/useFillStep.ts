import type { StepLocation } from '../../../../stores/listing-creation/StepLocation'
import { useListingsCreation } from '../../../../stores/listing-creation/useListingsCreation'
import type { PlaceLevel } from '../../../../stores/places/SuggestedPlace'
import type { Place } from '../../../../stores/places/Suggestion'
import { useStudio } from '../../../../stores/studio/useStudio'
import { useFormer } from '../../frame/useFormer'
import type { EditedListing } from '../../listing/EditedListing'
import { type Step, stepOfListing, stepOfPlace } from './placeStep'

/** The smallest one first. */
const placesOf = ({ property, commercialLot, township, city, state }: StepLocation) =>
  [property, commercialLot, township, city, state].flatMap(({ nanoId }) => nanoId ?? [])

export const isInBuilding = ({ property, commercialLot }: Pick<StepLocation, 'property' | 'commercialLot'>) =>
  Boolean(property.nanoId || commercialLot.nanoId)

/** What the agent has said of the home since they left a place: it is newer than what they had said there. */
function saidSince({ street, block, unit, floor, ...location }: StepLocation) {
  // That comes from the building.
  if (isInBuilding(location)) return {}
  const { selectedPropertyTypeCode, selectedPropertyGroupTypeCode, selectedPropertyCategoryTypeCode } = location
  const type = { selectedPropertyTypeCode, selectedPropertyGroupTypeCode, selectedPropertyCategoryTypeCode }
  return {
    ...(street && { street }),
    ...((block || unit || floor) && { block, unit, floor }),
    ...(Object.values(type).some(Boolean) && { ...type, storeyTypeCode: location.storeyTypeCode })
  }
}

/** Puts a place, or a saved listing, into the fields of the first step. */
export function useFillStep() {
  const creation = useListingsCreation()
  const { appData } = useStudio()
  const formerPlaces = useFormer<Step>('place')

  const fill = ({ location, map, stepState, freeTextTownship }: Step) => {
    creation.setLocation(location)
    // A pin that is drawn anew needs a key of its own.
    creation.setMap(current => ({ ...map, markerKey: current.markerKey + map.markerKey }))
    creation.setStepState(stepState)
    creation.setFreeTextTownship(freeTextTownship)
    creation.setShowFirstStepFields(true)
  }
  /** Leaves the present place. Gives what the agent has entered at the other one, if they were there before. */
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
    /** Gives back the smaller places that went with a state or city. False where the agent has not been before. */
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
      const since = isInBuilding(step.location) ? {} : saidSince(creation.location)
      fill(isBack ? { ...former, location: { ...former.location, ...since } } : step)
      creation.setShowLocationIssue(true)
    }
  }
}
