import '@platform/openStoresEarly'
import './src/start/askEarly'

const begin = () => import('./src/start/begin')

// The flags are asked for while the browser still reads the other scripts.
if (document.readyState === 'complete') void begin()
else addEventListener('DOMContentLoaded', begin)
