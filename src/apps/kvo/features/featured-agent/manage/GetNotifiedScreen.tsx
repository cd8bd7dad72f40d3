import { injectViewId } from '@platform/react/injectViewId'
import { useRoute } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import type { FEATURED_AGENT_GET_NOTIFIED } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { FeaturedAgentTabKeys } from '../../../stores/featured-agent/keys'
import { FeaturedAgentScreenHeader } from '../booking/FeaturedAgentScreenHeader'
import { ToggleNotifications } from './ToggleNotifications'

/** Screen of a fully booked slot, on which agents can choose to be notified when it becomes available. */
export function GetNotifiedScreen() {
  const { data, tabKey, sectionKey } = useRoute<ScreenRoute<typeof FEATURED_AGENT_GET_NOTIFIED>>().params
  const { colors } = useTheme()
  const { formatMessage } = useLocalize()
  return (
    <ScrollView {...injectViewId('get-notified')} style={{ flex: 1, backgroundColor: colors.surface }}>
      <FeaturedAgentScreenHeader data={data} tabKey={tabKey} />
      <View style={{ padding: 16, rowGap: 16 }}>
        <Text type={Text.types.SubHeading}>{formatMessage({ id: 'featured_agent.get_notified.title' })}</Text>
        <Text>{formatMessage({ id: 'featured_agent.get_notified.description' })}</Text>
        {tabKey !== FeaturedAgentTabKeys.Others && (
          <ToggleNotifications
            slotData={data}
            tabKey={tabKey}
            sectionKey={sectionKey}
            description={formatMessage({ id: 'featured_agent.get_notified.notification_description' })}
          />
        )}
      </View>
    </ScrollView>
  )
}
