/*
 * Draws the menu row for the user guide; a press passes the address found in the app context to
 * the function that useOpenOutside returns.
 */
import { useAppContext } from '../../base/app-context/AppContext'
import { translate } from '../../base/texts/translate'
import { DrawerItem } from '../../kit/menu/DrawerItem'
import { useOpenOutside } from '../../kit/menu/useOpenOutside'

export function UserGuide() {
  const { userGuide } = useAppContext().urls
  const open = useOpenOutside()
  return (
    <DrawerItem
      externalRedirection
      title={translate('user_guide')}
      iconStart="user_guide"
      iconEnd="external_link"
      onPress={() => open(userGuide)}
    />
  )
}
