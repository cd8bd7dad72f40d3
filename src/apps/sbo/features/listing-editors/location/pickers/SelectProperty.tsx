import { localize } from '../../../../base/formats/localize'
import { BUILDING_LEVEL, BUILDING_LEVEL_PROP } from '../../../../base/places/levels'
import { translate } from '../../../../base/texts/translate'
import { useListingsCreation } from '../../../../stores/listing-creation/useListingsCreation'
import type { Place } from '../../../../stores/places/Suggestion'
import { useFillStep } from '../form/useFillStep'
import { getExistingParent } from '../rules/parents'
import { getItemTextByLevel } from '../rules/placeTexts'
import { sortPropertiesByType } from '../rules/sortPropertiesByType'
import { PlacePicker } from './PlacePicker'

function textsOf(place: Place) {
  const { main = '', additional, address } = getItemTextByLevel({ ...place, level: BUILDING_LEVEL }) ?? {}
  return { title: main, additionalText: additional, subtitle: address }
}

/** Picker for a building in the selected place. The building provides its own address and type. */
export function SelectProperty() {
  const { location, setLocation } = useListingsCreation()
  const { fillFromPlace } = useFillStep()
  const { state, city, township } = location

  function select(place: Place) {
    const { property, block, unit, floor, hideUnitFloorNumberDetails, storeyTypeCode } = location
    fillFromPlace(place)
    // If the agent selects another building, don't keep the old unit.
    if (property.nanoId && property.nanoId !== place.level5?.nanoId) return
    setLocation(filled => ({
      ...filled,
      ...((block || unit || floor) && { block, unit, floor }),
      hideUnitFloorNumberDetails,
      // Keep the selected number of storeys, because houses in one project can differ.
      ...(filled.storeyTypeCode && storeyTypeCode && { storeyTypeCode })
    }))
  }
  return (
    <PlacePicker
      search={{
        q: BUILDING_LEVEL_PROP,
        ...getExistingParent({ listingLocation: { level1: state, level2: city, level3: township } })
      }}
      initialText={localize(location.property.text)}
      placeholder={translate('search_bar_project_placeholder')}
      textsOf={textsOf}
      sort={sortPropertiesByType}
      onSelect={select}
    />
  )
}
