import '@platform/react/appColumn'
import '@platform/react/ignoreHiddenSizes'
import '@platform/storage/openStoresEarly'
import './src/start/fetchFlagsEarly'

// The development server sends the whole app as one script.
const begin = () => (__DEV__ ? require('./src/start/begin') : import('./src/start/begin'))

// `fetchFlagsEarly` requests the feature flags while the browser still reads the other scripts.
if (document.readyState === 'complete') begin()
else addEventListener('DOMContentLoaded', begin)
