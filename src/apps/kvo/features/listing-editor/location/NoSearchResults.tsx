import { injectViewId } from '@platform/react/injectViewId'
import { inlineButtonProps } from '@vimble/foundation/inlineButtonProps'
import { observer } from 'mobx-react-lite'
import { InputAccessoryView, Platform, View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { Screen } from '../model/Screen'
import { LOCATION_FIELD_NATIVE_ID } from '../rules/kinds'

/** Offers to enter a building by hand if the search finds none. On iOS, this sits on top of the keyboard. */
export const NoSearchResults = observer(function NoSearchResults({ onCreatePress }: { onCreatePress: () => void }) {
  const step = useStore().editListing.getScreen(Screen.Location)
  const { formatMessage } = useLocalize()
  const { editListingLocation: styles } = useTheme()
  if (!step.isSearchHintDisplayed) return null
  const hint = (
    <View style={styles.hint}>
      <Text {...injectViewId('no-locations-hint')} type={Text.types.BodyRegular2}>
        {`${formatMessage({ id: 'edit_listings.no_locations_hint_title' })} `}
        <Text
          {...injectViewId('create-temporary-location')}
          {...inlineButtonProps}
          type={Text.types.BodyBold2}
          style={styles.link}
          onPress={onCreatePress}
        >
          {formatMessage({ id: 'edit_listings.no_locations_hint_description' })}
        </Text>
      </Text>
    </View>
  )
  return Platform.OS === 'ios' ? (
    <InputAccessoryView nativeID={LOCATION_FIELD_NATIVE_ID}>{hint}</InputAccessoryView>
  ) : (
    hint
  )
})
