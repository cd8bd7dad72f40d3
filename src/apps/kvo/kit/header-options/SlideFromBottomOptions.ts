import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'

/** Screen options of a bottom sheet over a visible screen. The sheet has to render a backdrop and a close button. */
export const SlideFromBottomOptions = (): NativeStackNavigationOptions => ({
  presentation: 'transparentModal',
  // Fade, so that the backdrop doesn't slide up with the sheet.
  animation: 'fade',
  gestureEnabled: false,
  headerShown: false,
  contentStyle: { backgroundColor: 'transparent' }
})
