import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { LANGUAGE_NAMES, LOCALIZATION_CONFIG } from '../../base/constants/localization'
import { useLocalize } from '../../base/contexts/useLocalize'
import { RadioButtonGroup } from '../../kit/choice/RadioButtonGroup'
import { useTheme } from '../../kit/theme'
import { useStore } from '../../stores/StoreProvider'

const options = LOCALIZATION_CONFIG.supported.map(code => ({ code, description: LANGUAGE_NAMES[code] }))

/** Screen to change the app's language, which restarts the app. */
export const ChangeLanguageScreen = observer(() => {
  const { appState } = useStore()
  const { formatMessage } = useLocalize()
  const { colors } = useTheme()
  const navigation = useNavigation()
  const choose = (locale: string) => {
    navigation.goBack()
    if (locale !== appState.locale) void appState.changeLocale(locale)
  }
  return (
    <View style={[styles.screen, { backgroundColor: colors.surface }]}>
      <RadioButtonGroup
        id="language"
        accessibilityLabel={formatMessage({ id: 'login.change_language' })}
        options={options}
        value={appState.locale}
        onValueChange={choose}
      />
    </View>
  )
})

const styles = StyleSheet.create({ screen: { flex: 1, padding: 16 } })
