import { openExternally } from '@platform/links/outsideLinks'
import { DrawerActions, useNavigation } from '@react-navigation/native'

/** Returns a function that opens a page outside the app and then closes the side menu. */
export function useOpenOutside() {
  const navigation = useNavigation()
  return async (address: string) => {
    if (await openExternally(address)) navigation.dispatch(DrawerActions.closeDrawer())
  }
}
