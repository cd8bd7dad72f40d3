import { View } from 'react-native'
import { openScreen } from '../../base/navigation/openScreen'
import { MARKET_WATCH } from '../../base/navigation/screenNames'
import { translate } from '../../base/texts/translate'
import { CountBadge } from '../../kit/menu/CountBadge'
import { DrawerItem } from '../../kit/menu/DrawerItem'
import { useFeatureToggle } from '../../stores/flags/useFeatureToggle'
import { useMarketWatch } from '../../stores/market-watch/useMarketWatch'

export function MarketWatchDrawerItem() {
  const isOn = useFeatureToggle().featureFlag?.enableMarketWatch
  const { unread } = useMarketWatch().unreadNotificationsCount
  if (!isOn) return null
  return (
    <View>
      <DrawerItem title={translate('marketwatch')} iconStart="marketwatch" onPress={() => openScreen(MARKET_WATCH)} />
      <CountBadge count={unread} />
    </View>
  )
}
