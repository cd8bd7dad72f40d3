import { View } from 'react-native'
import { translate } from '../../../base/texts/translate'
import { Label } from '../../../kit/form/Label'
import { RadioBox } from '../../../kit/form/RadioBox'
import { useListingsCreation } from '../../../stores/listing-creation/useListingsCreation'

export function LiveTourSection() {
  const { enableLiveTour, setEnableLiveTour } = useListingsCreation()
  return (
    <View role="radiogroup" aria-label={translate('liveTour_title')} style={{ gap: 16 }}>
      <Label text={translate('liveTour_title')} mandatory />
      <RadioBox
        title={translate('liveTour_available')}
        checked={enableLiveTour}
        onChangeValue={() => setEnableLiveTour(true)}
      />
      <RadioBox
        title={translate('liveTour_unavailable')}
        checked={!enableLiveTour}
        onChangeValue={() => setEnableLiveTour(false)}
      />
    </View>
  )
}
