import { createApp } from './createApp'
import { loadFlavour } from './loadFlavour'

export const App = createApp(loadFlavour)
