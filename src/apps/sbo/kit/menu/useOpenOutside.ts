import { openOutside } from '@platform/outsideLinks'
import { DrawerActions, useNavigation } from '@react-navigation/native'

/** For rows of the side menu: opens a page outside the app, and then closes the menu. */
export function useOpenOutside() {
  const navigation = useNavigation()
  return async (address: string) => {
    if (await openOutside(address)) navigation.dispatch(DrawerActions.closeDrawer())
  }
}
