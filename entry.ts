import '@platform/openStoresEarly'
import '@platform/GestureRoot'
import 'reflect-metadata'
import { registerRootComponent } from 'expo'
import { App } from './src/start/App'

registerRootComponent(App)
