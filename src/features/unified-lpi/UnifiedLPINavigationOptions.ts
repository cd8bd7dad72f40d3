import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'

export const UnifiedLPINavigationOptions = (): NativeStackNavigationOptions => ({
  headerShown: false,
  headerTransparent: true,
  gestureEnabled: false,
  animation: 'slide_from_bottom'
})
