import { openScreen } from '../../base/navigation/openScreen'
import { translate } from '../../base/texts/translate'
import { SubDrawerItem } from '../../kit/menu/SubDrawerItem'

export const MarketAnalyticsDrawerItem = () => (
  <SubDrawerItem withoutIcon title={translate('market_analytics')} onPress={() => openScreen('MarketAnalytics')} />
)
