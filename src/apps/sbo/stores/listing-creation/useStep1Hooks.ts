import { useCallback, useMemo, useState } from 'react'
import { localize } from '../../base/formats/localize'
import type { PlaceLevel } from '../places/SuggestedPlace'
import { useStudio } from '../studio/useStudio'
import { emptyFields, emptyLevel, emptyMap, getInitialLocation, type StepLocation } from './StepLocation'

interface SelectedTownship {
  state?: PlaceLevel | null
  city?: PlaceLevel | null
  township?: PlaceLevel | null
}

const isSame = (one: PlaceLevel, other: PlaceLevel) => Boolean(one.nanoId) && one.nanoId === other.nanoId

/**
 * Returns the place to show in the search field: the new place if the agent has used the search, otherwise the old one.
 */
const searchFor = ({ location }: StepLocation, place: PlaceLevel) => (location.nanoId ? place : location)

/** State of the location step. Kept outside the step, because its pickers are separate screens. */
export function useStep1Hooks() {
  const storeys = useStudio().appData?.storeys
  const [location, setLocation] = useState(() => getInitialLocation(storeys))
  const [map, setMap] = useState(emptyMap)
  const [stepState, setStepState] = useState(emptyFields)
  const [showFirstStepFields, setShowFirstStepFields] = useState(false)
  const [freeTextTownship, setFreeTextTownship] = useState<string | null>(null)

  /** The current state and city. If the agent selects the same one again, the levels below it aren't cleared. */
  const { state: selectedState, city: selectedCity } = location
  const handleSelectState = useCallback(
    (state: PlaceLevel) => {
      if (isSame(selectedState, state)) return
      setLocation(current => ({
        ...current,
        location: searchFor(current, state),
        state,
        city: emptyLevel(),
        township: emptyLevel()
      }))
      setFreeTextTownship(null)
    },
    [selectedState]
  )
  const handleSelectCity = useCallback(
    (state: PlaceLevel, city: PlaceLevel) => {
      if (isSame(selectedCity, city)) return
      setLocation(current => ({
        ...current,
        location: searchFor(current, city),
        state,
        city,
        township: emptyLevel()
      }))
      setFreeTextTownship(null)
    },
    [selectedCity]
  )
  const handleSelectTownship = useCallback(({ state, city, township: selectedTownship }: SelectedTownship) => {
    // For "Other", drop the ID, because the agent then enters the township by hand.
    const township =
      localize(selectedTownship?.text) === 'Other' ? { nanoId: null, text: selectedTownship!.text } : selectedTownship
    setLocation(current => ({
      ...current,
      location: searchFor(current, township?.nanoId ? township : (city ?? current.city)),
      state: state ?? current.state,
      city: city ?? current.city,
      township: township ?? emptyLevel()
    }))
    setFreeTextTownship(typed => (township && !township.nanoId ? (typed ?? '') : null))
  }, [])
  const clearStep1State = useCallback(() => {
    setLocation(getInitialLocation(storeys))
    setMap(emptyMap)
    setStepState(emptyFields)
    setShowFirstStepFields(false)
    setFreeTextTownship(null)
  }, [storeys])

  return useMemo(
    () => ({
      location,
      setLocation,
      map,
      setMap,
      /** Which fields of the step are disabled, hidden or mandatory. */
      stepState,
      setStepState,
      /** Whether the fields below the search are visible. */
      showFirstStepFields,
      setShowFirstStepFields,
      /** Township entered by hand, or `null` for one from the list. */
      freeTextTownship,
      setFreeTextTownship,
      handleSelectState,
      handleSelectCity,
      handleSelectTownship,
      clearStep1State
    }),
    [
      location,
      map,
      stepState,
      showFirstStepFields,
      freeTextTownship,
      handleSelectState,
      handleSelectCity,
      handleSelectTownship,
      clearStep1State
    ]
  )
}
