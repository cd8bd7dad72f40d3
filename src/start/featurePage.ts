import '@platform/GestureRoot'
import '@platform/openStoresEarly'
import 'reflect-metadata'
import { registerRootComponent } from 'expo'
import { createApp } from './createApp'
import { openFeatures } from './feature-page/openFeatures'

// Opens a shared feature by its address, for journeys and the bench. Not part of the app's own bundles.
registerRootComponent(createApp(openFeatures))
