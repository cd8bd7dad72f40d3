import { injectViewId } from '@platform/react/injectViewId'
import type { Suggestion as Found } from '@service/sf2/AutocompleteApi'
import { observer } from 'mobx-react-lite'
import { useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Input, type InputHandle } from '../../../kit/input/Input'
import { Loader } from '../../../kit/Loader'
import { useShowSnackbar } from '../../../kit/message/useShowSnackbar'
import { Touchable } from '../../../kit/press/Touchable'
import { Suggestion } from '../../../kit/Suggestion'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { FieldFrame } from '../form/FieldFrame'
import type { FieldProps } from '../form/FieldProps'
import { Screen } from '../model/Screen'
import { LOCATION_FIELD_NATIVE_ID } from '../rules/kinds'
import { NoSearchResults } from './NoSearchResults'

/** Shows the listing's building, and searches for another one. */
export const LocationField = observer(function LocationField(props: FieldProps) {
  const { id, field, value, error, isEditable, ref } = props
  const step = useStore().editListing.getScreen(Screen.Location)
  const { formatMessage } = useLocalize()
  const showSnackbar = useShowSnackbar()
  const { editListingLocation: styles } = useTheme()
  const input = useRef<InputHandle>(null)
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }))
  const { searchText, suggestions } = step
  const isSearching = searchText !== undefined

  const choose = async (suggestion: Found) => {
    input.current?.blur()
    if (await step.choose(suggestion)) return
    showSnackbar(formatMessage({ id: 'edit_listings.location_failed' }))
  }
  const renderAccessory = () =>
    isSearching ? (
      <Touchable
        id={`${id}-clear`}
        aria-label={formatMessage({ id: 'common.cancel' })}
        hitSlop={12}
        onPress={() => {
          input.current?.blur()
          step.endSearch()
        }}
      >
        <IconDorvelle name={IconDorvelle.icons.Close} style={styles.searchIcon} />
      </Touchable>
    ) : (
      <IconDorvelle name={IconDorvelle.icons.Magnify} style={styles.searchIcon} />
    )
  return (
    <FieldFrame fieldProps={props} isTitled>
      <Input
        ref={input}
        id={`${id}-input`}
        accessibilityLabel={field.label}
        placeholder={formatMessage({ id: 'edit_listings.location_placeholder' })}
        value={searchText ?? String(value ?? '')}
        error={error}
        showError={false}
        isEditable={isEditable}
        editable={isEditable}
        inputMode="search"
        enterKeyHint="search"
        autoCorrect={false}
        selectTextOnFocus
        inputAccessoryViewID={LOCATION_FIELD_NATIVE_ID}
        renderRightAccessory={renderAccessory}
        onChangeText={text => step.findLocation(text)}
      />
      {isSearching && (
        <View {...injectViewId('location-suggestions')} style={styles.suggestions}>
          {suggestions.map((suggestion, index) => (
            <Suggestion
              key={suggestion.objectId}
              value={searchText}
              item={{ displayType: '', displayText: '', ...suggestion }}
              isLastItem={index === suggestions.length - 1}
              onPress={() => void choose(suggestion)}
            />
          ))}
          {step.isFindingLocation && suggestions.length === 0 && <Loader id="location-search-loader" />}
          {step.hasSearchFailed && (
            <Text role="button" type={Text.types.BodyRegular2} onPress={() => step.findLocation(searchText)}>
              {formatMessage({ id: 'edit_listings.location_search_failed' })}
            </Text>
          )}
          <NoSearchResults onCreatePress={() => step.createTemporaryLocation()} />
        </View>
      )}
    </FieldFrame>
  )
})
