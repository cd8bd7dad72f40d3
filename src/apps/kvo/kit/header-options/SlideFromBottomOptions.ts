import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'

/** For a sheet over a visible screen. The sheet renders its own backdrop and way to close. */
export const SlideFromBottomOptions = (): NativeStackNavigationOptions => ({
  presentation: 'transparentModal',
  // Fade, so that the backdrop doesn't slide up with the sheet.
  animation: 'fade',
  gestureEnabled: false,
  headerShown: false,
  contentStyle: { backgroundColor: 'transparent' }
})
