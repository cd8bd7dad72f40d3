import 'react-native-gesture-handler'
import { launchScreen } from '@platform/launchScreen'
import { registerRootComponent } from 'expo'
import { Catalogue } from './Catalogue'
import type { Examples } from './Examples'

/** Makes the catalogue the page. */
export function showCatalogue(families: Examples[]) {
  launchScreen.hide()
  registerRootComponent(() => <Catalogue families={families} />)
}
