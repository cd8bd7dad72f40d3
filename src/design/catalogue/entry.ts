import 'react-native-gesture-handler'
import { registerRootComponent } from 'expo'
import { Catalogue } from './Catalogue'

registerRootComponent(Catalogue)
