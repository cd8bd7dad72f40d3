import { useNavigation, useRoute } from '@react-navigation/native'

/** Whether the tab is the chosen one, also while a screen lies open above it. */
export function useIsChosen(): () => boolean {
  const navigation = useNavigation()
  const { key } = useRoute()
  return () => {
    const { index, routes } = navigation.getState() ?? {}
    return routes?.[index ?? 0]?.key === key
  }
}
