import '@platform/input/GestureRoot'
import '@platform/react/ignoreHiddenSizes'
import '@platform/storage/openStoresEarly'
import 'reflect-metadata'
import { registerRootComponent } from 'expo'
import { createApp } from './createApp'
import { openFeatures } from './feature-page/openFeatures'

// Opens the shared feature that is named in the page's URL, for `npm run journeys` and `npm run bench`. Not part of the
// app's own bundles.
registerRootComponent(createApp(openFeatures))
