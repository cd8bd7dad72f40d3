import 'react-native-gesture-handler'
import '@platform/storage/openStoresEarly'
import './src/start/begin'
