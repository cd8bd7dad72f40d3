import { openScreen } from '../../base/navigation/openScreen'
import { AGENT_LISTING_REPORT } from '../../base/navigation/screenNames'
import { translate } from '../../base/texts/translate'
import { SubDrawerItem } from '../../kit/menu/SubDrawerItem'

export const ListingReportDrawerItem = () => (
  <SubDrawerItem withoutIcon title={translate('listing_report')} onPress={() => openScreen(AGENT_LISTING_REPORT)} />
)
