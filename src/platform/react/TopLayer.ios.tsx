export { FullWindowOverlay as TopLayer } from 'react-native-screens'
