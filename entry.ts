import '@platform/GestureRoot'
import '@platform/openStoresEarly'
import 'reflect-metadata'
import { registerRootComponent } from 'expo'
import { App } from './src/start/App'

registerRootComponent(App)
