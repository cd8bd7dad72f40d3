import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation, useRoute } from '@react-navigation/native'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { type FEATURED_AGENT_BOOKING_CONFIRM, FEATURED_AGENT_MANAGE } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation, ScreenRoute } from '../../../base/navigation/Routes'
import { Button } from '../../../kit/button/Button'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { getLastBooking } from '../../../stores/featured-agent/bookings'
import { getSlotName } from '../../../stores/featured-agent/slots'
import { Banner } from '../parts/Banner'
import { BookedDays } from './BookedDays'
import { FeaturedAgentScreenHeader } from './FeaturedAgentScreenHeader'
import { offerOf } from './offerOf'

const listingsFirst: number = require('../onboarding/pictures/fa-onboarding-sg-4.svg')

/** Success screen after booking or reserving a slot. Suggests choosing the listings to show first in the slot. */
export function FeaturedAgentBookingConfirmScreen() {
  const { data, tabKey, sectionKey, durationTabKey, isReserveAction, fromListingRankModal } =
    useRoute<ScreenRoute<typeof FEATURED_AGENT_BOOKING_CONFIRM>>().params
  const navigation = useNavigation<ScreenNavigation>()
  const { featuredAgentBooking: themeStyles } = useTheme()
  const { formatMessage } = useLocalize()
  const { top, bottom } = useSafeAreaInsets()
  const measureFooter = useFooterLayout()
  const booking = getLastBooking(data)
  // If the slot hasn't been reloaded since the booking, show the dates that were offered.
  const { startDate, endDate } = booking ?? offerOf(data, durationTabKey, { isReserveAction })
  const action = isReserveAction ? 'reserved' : 'booked'
  // Don't suggest choosing a listing if the agent has booked the slot for a certain one: it is already shown first.
  const canChoose = booking !== undefined && !fromListingRankModal
  return (
    <View {...injectViewId('featured-agent-booked')} style={[themeStyles.container, { paddingTop: top }]}>
      <ScrollView>
        <FeaturedAgentScreenHeader data={data} tabKey={tabKey} />
        <View style={themeStyles.content}>
          <Text role="heading" type={Text.types.H3} style={themeStyles.title}>
            {formatMessage({ id: `featured_agent.booking.${action}_title` })}
          </Text>
          <Text style={themeStyles.description}>
            {formatMessage(
              { id: `featured_agent.booking.${action}_description` },
              { slotName: getSlotName(data, formatMessage) }
            )}
          </Text>
          <BookedDays startDate={startDate} endDate={endDate} />
          {canChoose && (
            <View style={styles.hint}>
              <Banner
                id="priority-hint"
                img={listingsFirst}
                title={formatMessage({ id: 'featured_agent.onboarding.title_4' })}
                description={formatMessage({ id: 'featured_agent.booking.priority_hint' })}
              />
            </View>
          )}
        </View>
        <SnackbarSpacer />
      </ScrollView>
      <View onLayout={measureFooter} style={[themeStyles.footer, styles.footer, { paddingBottom: bottom + 16 }]}>
        {canChoose && (
          <Button
            id="choose-listings-button"
            size={Button.sizes.Large}
            title={{ name: formatMessage({ id: 'featured_agent.booking.choose_listings' }) }}
            onPress={() =>
              navigation.replace(FEATURED_AGENT_MANAGE, { data, tabKey, sectionKey, isPriorityFirst: true })
            }
          />
        )}
        <Button
          id="booked-done-button"
          type={canChoose ? Button.types.Bordered : Button.types.Primary}
          size={Button.sizes.Large}
          title={{ name: formatMessage({ id: 'common.done' }) }}
          onPress={() => navigation.goBack()}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ hint: { marginTop: 16 }, footer: { rowGap: 8 } })
