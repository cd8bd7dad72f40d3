import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { LOCALIZATION_CONFIG } from '../../base/constants/localization'
import { Button } from '../../kit/button/Button'
import { Text } from '../../kit/text/Text'
import { useTheme } from '../../kit/theme'
import { useStore } from '../../stores/StoreProvider'

/** Restarts the app in the chosen language. */
export const LocaleField = observer(() => {
  const { appState } = useStore()
  const { debugMode } = useTheme()
  return (
    <>
      <Text>Language Options</Text>
      <View style={debugMode.row}>
        {LOCALIZATION_CONFIG.supported.map(locale => (
          <Button
            key={locale}
            id={`debug-mode-screen-locale-${locale}`}
            type={locale === appState.locale ? Button.types.Bordered : Button.types.Primary}
            title={{ name: locale }}
            onPress={() => void appState.changeLocale(locale)}
          />
        ))}
      </View>
    </>
  )
})
