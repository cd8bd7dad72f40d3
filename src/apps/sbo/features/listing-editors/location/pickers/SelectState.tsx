import { useRoute } from '@react-navigation/native'
import { localize } from '../../../../base/formats/localize'
import type { ScreenRoute } from '../../../../base/navigation/Routes'
import { STATE_LEVEL_PROP } from '../../../../base/places/levels'
import { translate } from '../../../../base/texts/translate'
import { useListingsCreation } from '../../../../stores/listing-creation/useListingsCreation'
import type { SELECT_STATE } from '../../routes'
import { useFillStep } from '../form/useFillStep'
import { PlacePicker } from './PlacePicker'

/** Picker for the state (region), used for the property and in the form to report a problem with a building. */
export function SelectState() {
  const { source } = useRoute<ScreenRoute<typeof SELECT_STATE>>().params
  const { location, handleSelectState, setState } = useListingsCreation()
  const { restorePlace } = useFillStep()
  return (
    <PlacePicker
      search={{ q: STATE_LEVEL_PROP }}
      initialText={localize(location.state.text)}
      placeholder={translate('search_bar_area_placeholder')}
      textsOf={({ level1 }) => ({ title: localize(level1?.text) ?? '' })}
      onSelect={({ level1 }) => {
        if (!level1) return
        if (source === 'locationIssue') setState(level1)
        else if (!restorePlace(level1)) handleSelectState(level1)
      }}
    />
  )
}
