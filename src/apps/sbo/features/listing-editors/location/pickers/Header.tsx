import { useNavigation } from '@react-navigation/native'
import { a11yLabel } from '@vimble/foundation/a11yLabel'
import { StyleSheet, View } from 'react-native'
import { Button } from '../../../../kit/button/Button'
import { SuggestionSearchBar } from '../SuggestionSearchBar'

interface HeaderProps {
  placeholder: string
  searchText: string | null
  setSearchText: (text: string | null) => void
}

/** Search bar of the place pickers. */
export function Header({ placeholder, searchText, setSearchText }: HeaderProps) {
  const navigation = useNavigation()
  return (
    <View>
      <SuggestionSearchBar
        aria-label={placeholder}
        placeholder={placeholder}
        value={searchText ?? ''}
        onChangeText={setSearchText}
        onBackPress={() => navigation.isFocused() && navigation.goBack()}
        containerStyle={styles.bar}
      />
      {searchText ? (
        <Button
          aria-label={a11yLabel('clearSearch')}
          iconStart="close_1"
          onPress={() => setSearchText(null)}
          style={styles.clear}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { paddingRight: 56 },
  clear: { position: 'absolute', right: 4, bottom: 4, width: 48, height: 48, borderRadius: 24, paddingHorizontal: 0 }
})
