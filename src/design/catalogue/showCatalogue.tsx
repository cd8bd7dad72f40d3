import 'react-native-gesture-handler'
import { watchChoiceKeys } from '@platform/accessibility/keysOfChoices'
import { launchScreen } from '@platform/app/launchScreen'
import { registerRootComponent } from 'expo'
import { Catalogue } from './Catalogue'
import type { Examples } from './Examples'

/** Renders the component catalogue as the whole page. */
export function showCatalogue(families: Examples[]) {
  launchScreen.hide()
  watchChoiceKeys()
  registerRootComponent(() => <Catalogue families={families} />)
}
