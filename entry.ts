import 'react-native-gesture-handler'
import '@platform/openStoresEarly'
import './src/start/begin'
