import { DrawerActions, useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { translate } from '../../base/texts/translate'
import { useMarketWatch } from '../../stores/market-watch/useMarketWatch'
import { Button } from '../button/Button'
import { RedDot } from '../header/RedDot'

/** Opens the side menu. A red dot shows that there are unread notifications. */
export function MenuButton() {
  const navigation = useNavigation()
  const { showMenuBadge, fetchUnreadNotificationsCount } = useMarketWatch()
  const press = () => {
    navigation.dispatch(DrawerActions.toggleDrawer())
    void fetchUnreadNotificationsCount()
  }
  return (
    <View>
      <Button
        testID="navigation-menu-button"
        aria-label={translate(showMenuBadge ? 'menu_with_news' : 'menu')}
        iconStart="menu"
        iconStyle={styles.icon}
        onPress={press}
        style={styles.button}
      />
      {showMenuBadge ? <RedDot /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  button: { width: 48, height: 48, borderRadius: 24, paddingHorizontal: 0 },
  icon: { fontSize: 24 }
})
