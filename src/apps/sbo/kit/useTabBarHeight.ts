import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** Height of the tab bar, including the safe area below. */
export const useTabBarHeight = () => useSafeAreaInsets().bottom + 56
