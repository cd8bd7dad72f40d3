import { useNavigation } from '@react-navigation/native'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { EDIT_LISTING_DETAILS } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { Button } from '../../../kit/button/Button'
import { useStore } from '../../../stores/StoreProvider'
import { SnackbarSafeFooter } from '../form/SnackbarSafeFooter'
import { Screen } from '../model/Screen'
import { EditListingTips, EditListingTipsLocation } from './EditListingTips'

/** Bottom of the location step: tips and, once the listing has a building, the button for the next step. */
export const LocationFooter = observer(function LocationFooter() {
  const { editListing: editor } = useStore()
  const { formatMessage } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  const { isDetailsFieldsVisible } = editor.getScreen(Screen.Location)
  const hasPlace = editor.pick(({ id, property }) => Boolean(id || property))
  const tips = isDetailsFieldsVisible
    ? EditListingTipsLocation.CreateTemporaryLocation
    : EditListingTipsLocation.SelectLocation
  const next = () => {
    // Ignore the second tap of a double tap, which would move the editor on by two steps.
    if (navigation.isFocused()) void editor.moveToNextScreen(() => navigation.navigate(EDIT_LISTING_DETAILS))
  }
  return (
    <View style={{ rowGap: 16 }}>
      <EditListingTips location={tips} />
      {hasPlace && (
        <SnackbarSafeFooter>
          <Button
            id="next-add-details-cta"
            size={Button.sizes.Large}
            title={{ name: formatMessage({ id: 'edit_listings.next_details' }) }}
            onPress={next}
          />
        </SnackbarSafeFooter>
      )}
      <SnackbarSpacer />
    </View>
  )
})
