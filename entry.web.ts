import '@platform/openStoresEarly'
import './src/start/askEarly'

// The request for the flags leaves when this task ends. All else is evaluated while it travels.
setTimeout(() => {
  require('reflect-metadata')
  const { registerRootComponent }: typeof import('expo') = require('expo')
  const { App }: typeof import('./src/start/App') = require('./src/start/App')
  registerRootComponent(App)
})
