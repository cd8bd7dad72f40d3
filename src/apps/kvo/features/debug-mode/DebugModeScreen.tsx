import { KeyboardScrollView } from '@platform/input/KeyboardScrollView'
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { ConfigRecord } from '../../base/addresses/configuration'
import { configScreen } from '../../base/constants/environments'
import { LOCALIZATION_CONFIG } from '../../base/constants/localization'
import { Button } from '../../kit/button/Button'
import { BackButton } from '../../kit/header/BackButton'
import { useTheme } from '../../kit/theme'
import { useStore } from '../../stores/StoreProvider'
import { AppVersion } from './AppVersion'
import { type ConfigKey, FieldInputDebug } from './FieldInputDebug'
import { LocaleField } from './LocaleField'
import { RemoteConfigOption } from './RemoteConfigOption'

const entries = Object.entries(configScreen) as [ConfigKey, (typeof configScreen)[ConfigKey]][]

/** Settings that determine which back end issues the tokens. */
const backEnd = ['ENV_SELECT', 'SANDBOX_ENV', 'AUTH_HOST'] as const

/** Lets testers choose the back end. */
export function DebugModeScreen() {
  const { auth, clearStore, configs } = useStore()
  const { debugMode } = useTheme()
  const { top, bottom } = useSafeAreaInsets()
  const navigation = useNavigation()
  const [edited, setEdited] = useState<Partial<ConfigRecord>>(() => configs.getConfigs() ?? {})
  const [changeEntry] = useState(
    () => (key: ConfigKey, value: string) => setEdited(record => ({ ...record, [key]: value }))
  )

  const save = () => {
    const previous = configs.getConfigs()
    const record = { ...previous, ...edited } as ConfigRecord
    const changesBackEnd = backEnd.some(key => record[key] !== previous?.[key])
    // Sign out, because a back end must not receive tokens that another one has issued.
    const mustSignOut = auth.isLoggedIn && changesBackEnd
    if (mustSignOut) clearStore()
    else if (navigation.canGoBack()) navigation.goBack()
    // Save the config for all languages. Otherwise, changing the language would restore the old back end.
    configs.setConfigs(Object.fromEntries(LOCALIZATION_CONFIG.supported.map(locale => [locale, record])))
  }

  return (
    <KeyboardScrollView
      style={debugMode.container}
      contentContainerStyle={{ rowGap: 12, padding: 16, paddingTop: top + 8, paddingBottom: bottom + 24 }}
      keyboardShouldPersistTaps="handled"
    >
      <View style={debugMode.row}>
        <BackButton id="back-button" />
      </View>
      <AppVersion />
      {entries.map(([key, value]) => (
        <FieldInputDebug key={key} keyName={key} value={value} configs={edited} onChangeText={changeEntry} />
      ))}
      <LocaleField />
      <RemoteConfigOption />
      <Button id="debug-mode-screen-save" size={Button.sizes.Large} title={{ name: 'Save' }} onPress={save} />
    </KeyboardScrollView>
  )
}
