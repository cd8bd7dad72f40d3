import 'react-native-gesture-handler'
import { launchScreen } from '@platform/launchScreen'
import { registerRootComponent } from 'expo'
import { Catalogue } from './Catalogue'

launchScreen.hide()
registerRootComponent(Catalogue)
