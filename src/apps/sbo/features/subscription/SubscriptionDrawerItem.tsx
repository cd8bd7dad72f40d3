import { AnalyticsString } from '../../base/analytics/AnalyticsString'
import { openScreen } from '../../base/navigation/openScreen'
import { SUBSCRIPTION } from '../../base/navigation/screenNames'
import { translate } from '../../base/texts/translate'
import { DrawerItem } from '../../kit/menu/DrawerItem'
import { logDrawerItem } from '../../kit/menu/logDrawerItem'

export function SubscriptionDrawerItem() {
  const open = () => {
    const { eventAction, eventLabel, eventSource } = AnalyticsString
    logDrawerItem({
      eventAction: eventAction.profile,
      eventLabel: eventLabel.subscription,
      eventSource: eventSource.profile
    })
    openScreen(SUBSCRIPTION)
  }
  return <DrawerItem title={translate('subscriptions')} iconStart="subscriptions" onPress={open} />
}
