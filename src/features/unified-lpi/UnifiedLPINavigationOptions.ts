import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'

/** Options for a flavour's route to the insights. */
export const UnifiedLPINavigationOptions = (): NativeStackNavigationOptions => ({
  headerShown: false,
  headerTransparent: true,
  gestureEnabled: false,
  animation: 'slide_from_bottom'
})
