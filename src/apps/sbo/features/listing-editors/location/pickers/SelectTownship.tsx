import { localize } from '../../../../base/formats/localize'
import { CITY_LEVEL_PROP, TOWNSHIP_LEVEL_PROP } from '../../../../base/places/levels'
import { translate } from '../../../../base/texts/translate'
import { useListingsCreation } from '../../../../stores/listing-creation/useListingsCreation'
import type { Place } from '../../../../stores/places/Suggestion'
import { displayTownshipFieldText } from '../rules/placeTexts'
import { PlacePicker } from './PlacePicker'
import { usePropertyCodes } from './usePropertyCodes'

function textsOf({ level1, level2, level3 }: Place) {
  const [state, city, title = ''] = [level1, level2, level3].map(level => localize(level?.text) ?? '')
  return { title, subtitle: title === 'Other' ? undefined : `${translate('township')} - ${city}, ${state}` }
}

/** Picker for a township in the selected city. "Other" lets the agent enter one by hand. */
export function SelectTownship() {
  const { location, handleSelectTownship } = useListingsCreation()
  const codes = usePropertyCodes()
  return (
    <PlacePicker
      search={{
        q: TOWNSHIP_LEVEL_PROP,
        parentLevel: CITY_LEVEL_PROP,
        parentNanoId: location.city.nanoId ?? undefined,
        includeOtherOption: true,
        ...codes
      }}
      initialText={displayTownshipFieldText(location.township, true)}
      placeholder={translate('search_bar_township_placeholder')}
      textsOf={textsOf}
      onSelect={({ level1, level2, level3 }) => handleSelectTownship({ state: level1, city: level2, township: level3 })}
    />
  )
}
