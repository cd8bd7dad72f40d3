/*
 * Renders the settings group of the side menu, whose single row opens the notification settings
 * screen; SettingsScreen shows the same group on a page of its own.
 */
import { openScreen } from '../../base/navigation/openScreen'
import { NOTIFICATION_SETTINGS } from '../../base/navigation/screenNames'
import { translate } from '../../base/texts/translate'
import { DrawerGroup } from '../../kit/menu/DrawerGroup'
import { SubDrawerItem } from '../../kit/menu/SubDrawerItem'

export const Settings = () => (
  <DrawerGroup title={translate('settings')} iconStart="setting">
    <SubDrawerItem withoutIcon title={translate('notifications')} onPress={() => openScreen(NOTIFICATION_SETTINGS)} />
  </DrawerGroup>
)
