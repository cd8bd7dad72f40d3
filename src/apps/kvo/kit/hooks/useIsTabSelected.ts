import { useNavigation, useRoute } from '@react-navigation/native'

/** Returns a function that checks whether this tab is selected, even with a screen open above it. */
export function useIsTabSelected(): () => boolean {
  const navigation = useNavigation()
  const { key } = useRoute()
  return () => {
    const { index, routes } = navigation.getState() ?? {}
    return routes?.[index ?? 0]?.key === key
  }
}
