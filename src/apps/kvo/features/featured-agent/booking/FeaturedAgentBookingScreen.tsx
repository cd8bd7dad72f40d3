import { useFooterLayout } from '@core/navigation/useFooterLayout'
import { bestEffort } from '@core/network/bestEffort'
import { injectViewId } from '@platform/react/injectViewId'
import { StackActions, useNavigation, useRoute } from '@react-navigation/native'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import {
  FEATURED_AGENT_ACCOUNT_MANAGER,
  FEATURED_AGENT_AUTHORISATION,
  type FEATURED_AGENT_BOOKING,
  FEATURED_AGENT_BOOKING_CONFIRM,
  FEATURED_AGENT_GET_NOTIFIED,
  FEATURED_AGENT_MANAGE
} from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { numberWithCommas } from '../../../base/formats/numbers'
import type { ScreenNavigation, ScreenRoute } from '../../../base/navigation/Routes'
import { withLoader } from '../../../base/network/runRequest'
import { Button } from '../../../kit/button/Button'
import { Toolbar } from '../../../kit/header/Toolbar'
import { useSlotConfirmation } from '../../../kit/hooks/useSlotConfirmation'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { useTheme } from '../../../kit/theme'
import { getIsSlotActive } from '../../../stores/featured-agent/bookings'
import { FeaturedAgentTabKeys } from '../../../stores/featured-agent/keys'
import { getSlotName } from '../../../stores/featured-agent/slots'
import { useStore } from '../../../stores/StoreProvider'
import { DurationSelectionTabs } from './DurationSelectionTabs'
import { FeaturedAgentScreenHeader } from './FeaturedAgentScreenHeader'
import { offerOf } from './offerOf'
import { ProjectInsightsSection } from './ProjectInsightsSection'
import { useSelectedDuration } from './useDurations'
import { useSlotPayment } from './useSlotPayment'

/** Screen to book a slot for a featured agent, or to reserve one that isn't open yet. */
export const FeaturedAgentBookingScreen = observer(() => {
  const { params } = useRoute<ScreenRoute<typeof FEATURED_AGENT_BOOKING>>()
  const { tabKey, sectionKey } = params
  const { auth, balanceCredit, featuredAgent } = useStore()
  const navigation = useNavigation<ScreenNavigation>()
  const { featuredAgentBooking: themeStyles } = useTheme()
  const { formatMessage, locale } = useLocalize()
  const { bottom } = useSafeAreaInsets()
  const measureFooter = useFooterLayout()
  const confirm = useSlotConfirmation()
  const [slot, setSlot] = useState(params.data)
  // After a failed payment, the slot is reloaded. Check again whether it can be booked now or only reserved.
  const isReserveAction = slot === params.data ? params.isReserveAction === true : !!slot.slotOpeningDate
  const { index, setIndex, durationTabKey } = useSelectedDuration()
  const { duration, bookingCharge } = offerOf(slot, durationTabKey, { isReserveAction })
  const isBooked = getIsSlotActive(slot)
  const lacksCredits = () =>
    !isBooked && !!balanceCredit.prime && bookingCharge !== null && bookingCharge > balanceCredit.prime.amount
  const isMissingCredits = lacksCredits()
  useEffect(() => void balanceCredit.fetchCreditInfo(), [balanceCredit])

  /** Replaces the whole booking stack, not only this screen. */
  const replace = (...[name, next]: Parameters<typeof StackActions.replace>) =>
    (navigation.getParent() ?? navigation).dispatch(StackActions.replace(name, next))

  const { pay, isPaying } = useSlotPayment({
    slotData: slot,
    tabKey,
    onSlotReloaded: data => {
      const isFullyBooked = data.noOfAvailableSlots === 0 && !getIsSlotActive(data)
      if (isFullyBooked) replace(FEATURED_AGENT_GET_NOTIFIED, { data, tabKey, sectionKey })
      else setSlot(data)
    },
    onPaid: data =>
      replace(FEATURED_AGENT_BOOKING_CONFIRM, {
        data,
        tabKey,
        sectionKey,
        durationTabKey,
        isReserveAction,
        fromListingRankModal: false
      })
  })

  const handleAlertConfirmPress = (startDate: Date) => {
    const book = isReserveAction ? featuredAgent.reserveSlot : featuredAgent.bookSlot
    void pay((...calls) => book({ slot, duration, bookingCharge, startDate, tabKey, sectionKey }, ...calls))
  }

  const handleConfirmDurationPress = () => {
    const amount = bookingCharge ?? 0
    // Calculate the dates again, because the screen may have been open since yesterday.
    const { startDate } = offerOf(slot, durationTabKey, { isReserveAction })
    const action = isReserveAction ? 'reservation' : 'booking'
    const id = localeSingularOrMultiple(`featured_agent.booking.confirm_${action}_alert_description`, amount)
    const description = formatMessage(
      { id },
      {
        amount: numberWithCommas(amount),
        date: formatISODateForCurrentLocale(startDate, 'DD MMM YYYY', locale),
        faTypeLabel: slot.faTypeLabel ?? '',
        slotName: getSlotName(slot, formatMessage)
      }
    )
    confirm(`featured_agent.booking.confirm_${action}_alert_title`, description, () =>
      handleAlertConfirmPress(startDate)
    )
  }

  /** Opens the account manager's contact details, unless the agent has bought enough credits meanwhile. */
  const openAccountManager = async () => {
    const { signInCount } = auth
    await withLoader(() => bestEffort(balanceCredit.fetchCreditInfo()))
    if (signInCount !== auth.signInCount || !lacksCredits()) return
    const contactDescription = formatMessage({ id: 'featured_agent.booking.not_enough' })
    navigation.navigate(FEATURED_AGENT_ACCOUNT_MANAGER, { contactDescription })
  }

  const press = () => {
    if (isBooked) return replace(FEATURED_AGENT_MANAGE, { data: slot, tabKey, sectionKey })
    if (isMissingCredits) return void openAccountManager()
    if (tabKey !== FeaturedAgentTabKeys.NewLaunches) return handleConfirmDurationPress()
    navigation.navigate(FEATURED_AGENT_AUTHORISATION, {
      data: slot,
      tabKey,
      onAuthorisationConfirmed: handleConfirmDurationPress
    })
  }
  const buttonText = () => {
    if (isBooked) return 'featured_agent.booking.manage'
    if (isMissingCredits) return 'contact_account_manager'
    return isReserveAction ? 'featured_agent.booking.reserve' : 'featured_agent.booking.book'
  }
  return (
    <View {...injectViewId('featured-agent-booking')} style={themeStyles.container}>
      <Toolbar id="featured-agent-booking" iconGoBack={IconDorvelle.icons.Close} />
      <ScrollView>
        <FeaturedAgentScreenHeader data={slot} tabKey={tabKey} />
        <View style={styles.insights}>
          <ProjectInsightsSection slotData={slot} tabKey={tabKey} />
        </View>
        {!isBooked && (
          <DurationSelectionTabs
            data={slot}
            index={index}
            onIndexChange={setIndex}
            isReserveAction={isReserveAction}
            withDuration
          />
        )}
        <SnackbarSpacer />
      </ScrollView>
      <View onLayout={measureFooter} style={[themeStyles.footer, { paddingBottom: bottom + 16 }]}>
        <Button
          id="confirm-duration-button"
          size={Button.sizes.Large}
          title={{ name: formatMessage({ id: buttonText() }) }}
          disabled={!isBooked && bookingCharge === null}
          isPrimary
          isLoading={isPaying}
          onPress={press}
        />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({ insights: { paddingHorizontal: 16 } })
