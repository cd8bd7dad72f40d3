import '@platform/GestureRoot'
import '@platform/openStoresEarly'
import './src/start/begin'
