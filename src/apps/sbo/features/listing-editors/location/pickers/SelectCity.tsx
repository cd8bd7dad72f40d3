import { localize } from '../../../../base/formats/localize'
import { CITY_LEVEL_PROP, STATE_LEVEL_PROP } from '../../../../base/places/levels'
import { translate } from '../../../../base/texts/translate'
import { useListingsCreation } from '../../../../stores/listing-creation/useListingsCreation'
import { useFillStep } from '../form/useFillStep'
import { PlacePicker } from './PlacePicker'
import { usePropertyCodes } from './usePropertyCodes'

/** Picker for a city in the selected state. */
export function SelectCity() {
  const { location, handleSelectCity } = useListingsCreation()
  const { restorePlace } = useFillStep()
  const codes = usePropertyCodes()
  return (
    <PlacePicker
      search={{
        q: CITY_LEVEL_PROP,
        parentLevel: STATE_LEVEL_PROP,
        parentNanoId: location.state.nanoId ?? undefined,
        ...codes
      }}
      initialText={localize(location.city.text)}
      placeholder={translate('search_bar_district_placeholder')}
      textsOf={({ level1, level2 }) => ({
        title: localize(level2?.text) ?? '',
        subtitle: `${translate('district')} - ${localize(level1?.text) ?? ''}`
      })}
      onSelect={({ level1, level2 }) => level1 && level2 && !restorePlace(level2) && handleSelectCity(level1, level2)}
    />
  )
}
