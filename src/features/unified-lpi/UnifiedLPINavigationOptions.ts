import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'

/** The options of the route that a flavour opens the insights under. */
export const UnifiedLPINavigationOptions = (): NativeStackNavigationOptions => ({
  headerShown: false,
  headerTransparent: true,
  gestureEnabled: false,
  animation: 'slide_from_bottom'
})
