import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'

/** For a sheet over a screen that stays in sight: it draws the dimmed ground itself, and brings its own way out. */
export const SlideFromBottomOptions = (): NativeStackNavigationOptions => ({
  presentation: 'transparentModal',
  // The ground must not rise with the sheet.
  animation: 'fade',
  gestureEnabled: false,
  headerShown: false,
  contentStyle: { backgroundColor: 'transparent' }
})
