import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** How far the bar of the tabs reaches up from the window's lower edge. */
export const useTabBarHeight = () => useSafeAreaInsets().bottom + 56
