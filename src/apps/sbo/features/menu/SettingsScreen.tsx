import { useNavigation } from '@react-navigation/native'
import { translate } from '../../base/texts/translate'
import { Header } from '../../kit/header/Header'
import { RootView } from '../../kit/RootView'
import { Settings } from './Settings'

/** The settings of the side menu as a separate screen. */
export const SettingsScreen = () => (
  <RootView>
    <Header navigation={useNavigation()} title={translate('settings')} testId="settings" />
    <Settings />
  </RootView>
)
