import { bestEffort } from '@core/network/bestEffort'
import type { Refusal } from '@core/payments/faults'
import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { SnackbarDuration } from '../../../base/constants/common'
import { FEATURED_AGENT_BOOKING_CONFIRM } from '../../../base/constants/screenNames'
import { useGlobalSnackbar } from '../../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { formatISODateForCurrentLocale } from '../../../base/dates/formats'
import { localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import { numberWithCommas } from '../../../base/formats/numbers'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { withLoader } from '../../../base/network/runRequest'
import type { TextId } from '../../../base/texts/Texts'
import { useSlotBookingError } from '../../../kit/hooks/useSlotBookingError'
import { useSlotConfirmation } from '../../../kit/hooks/useSlotConfirmation'
import { change } from '../../../stores/change'
import { calculateBookingStartDate } from '../../../stores/featured-agent/bookings'
import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'
import {
  BookingDuration,
  FeaturedAgentTabKeys,
  NewLaunchesKey,
  RankFeaturedAgentType
} from '../../../stores/featured-agent/keys'
import type { Listing } from '../../../stores/listings/Listing'
import type { Rank } from '../../../stores/listings/ListingState'
import { useStore } from '../../../stores/StoreProvider'
import { BOOKING_DURATION, type RankAction } from './constants'
import { useCreditConsumed } from './useCreditConsumed'
import { getListingType } from './useRankFA'

interface BookingRequest {
  listing: Listing
  /** Rank that the agent saw before the booking, for analytics. */
  rankData: Rank | undefined
  action: RankAction
  slot: FeaturedAgentSlot
  /** Key of the tab for this type of slot on the featured-agent screen, such as "CONDO". */
  tabKey: string
  /** Translated name of the slot's type. */
  faTypeLabel: string
  creditToBeCharged: number
  /** Reloads the slots in the sheet. */
  reload: () => unknown
  /** Closes the sheet. */
  onBackPress: () => void
}

/** Books a featured-agent slot, and makes the listing the slot's priority listing. */
export function useSlotBooking() {
  const { appState, auth, balanceCredit, featuredAgent } = useStore()
  const { formatMessage, locale } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  const confirm = useSlotConfirmation()
  const snackbar = useGlobalSnackbar()
  const showBookingError = useSlotBookingError()
  const trackCreditConsumption = useCreditConsumed()
  const [isBooking, setBooking] = useState(false)
  const isPressed = useRef(false)

  const showSnackbar = (message: string, duration?: SnackbarDuration) =>
    snackbar.show({ message, duration, actionText: formatMessage({ id: 'common.ok' }) })
  const formatDay = (day: Date | string) => formatISODateForCurrentLocale(day, 'DD MMM YYYY', locale)

  const setBusy = (isBusy: boolean) => {
    isPressed.current = isBusy
    setBooking(isBusy)
    change(appState, { isLoading: isBusy })
  }

  const openConfirmation = (
    { tabKey, onBackPress }: BookingRequest,
    data: FeaturedAgentSlot,
    isFirst: boolean,
    message?: TextId
  ) => {
    setBusy(false)
    onBackPress()
    const { Condo, Hdb, Mrt } = FeaturedAgentTabKeys
    if (message) showSnackbar(formatMessage({ id: message }), SnackbarDuration.DurationToRead)
    // Don't use `navigate`: it would close a page that a link has opened above the tabs meanwhile.
    navigation.push(FEATURED_AGENT_BOOKING_CONFIRM, {
      data,
      tabKey: [Condo, Mrt].find(key => key === tabKey) ?? Hdb,
      durationTabKey: BookingDuration.ThirtyDays,
      isReserveAction: false,
      // Misleading name: if false, the agent can choose the slot's priority listing on the next screen.
      fromListingRankModal: isFirst
    })
  }

  const handleCreateBookingSuccess = async (request: BookingRequest) => {
    const { listing, slot, tabKey } = request
    const isNewLaunch = tabKey === RankFeaturedAgentType.NewLaunch
    const priority = {
      slotData: slot,
      tabKey: getListingType(listing),
      listingId: listing.id,
      parentTabKey: tabKey,
      sectionKey: isNewLaunch ? NewLaunchesKey.NewLaunchCondo : ''
    }
    let isFirst: boolean | undefined
    const recordResult = (isNowFirst: boolean) => () => {
      isFirst = isNowFirst
    }
    // `changeListingPriority` hides the loader when it ends, so `setBusy(true)` below shows the loader again.
    await featuredAgent.changeListingPriority(priority, recordResult(true), recordResult(false))
    // There is no result if the agent has signed out meanwhile.
    if (isFirst === undefined) return
    setBusy(true)
    const { signInCount } = auth
    let hasEnded = false
    const end = (fresh?: FeaturedAgentSlot | null) => {
      if (hasEnded || signInCount !== auth.signInCount) return
      hasEnded = true
      if (fresh) request.reload()
      const order = isFirst ? undefined : 'listing-rank-modal.not_first'
      openConfirmation(request, fresh ?? slot, isFirst === true, fresh ? order : 'listing-rank-modal.booked_not_read')
    }
    await bestEffort(featuredAgent.updateSlotData({ slotData: slot, tabKey }, end, () => end()))
    end()
  }

  const handleBookingFailure = (reason: string | undefined, code: Refusal['code']) => {
    setBusy(false)
    showBookingError(reason, code)
  }

  /** Books the slot from the day that the agent has confirmed. */
  const handleBookSlot = async (request: BookingRequest, startDate: Date) => {
    if (isPressed.current) return
    // Hide the message about the last failed attempt.
    snackbar.close()
    setBusy(true)
    const { listing, rankData, action, slot, tabKey, creditToBeCharged } = request
    trackCreditConsumption({
      listingId: listing.id,
      rankData,
      type: 'Prime Credit',
      product: action,
      cost: creditToBeCharged
    })
    const booking = {
      slot,
      duration: BOOKING_DURATION.days,
      bookingCharge: creditToBeCharged,
      startDate,
      tabKey
    }
    let hasResult = false
    await featuredAgent.bookSlot(
      booking,
      () => {
        hasResult = true
        void handleCreateBookingSuccess(request)
      },
      (reason, code) => {
        hasResult = true
        handleBookingFailure(reason, code)
      }
    )
    // Neither callback has run if another screen is already booking this slot. That screen shows the result, so only
    // reset the busy state here.
    if (!hasResult) setBusy(false)
  }

  const handleConfirmDurationPress = async (request: BookingRequest) => {
    const { slot, creditToBeCharged: amount, faTypeLabel, onBackPress } = request
    const { signInCount } = auth
    const lacksCredits = () => balanceCredit.prime !== null && amount > balanceCredit.prime.amount
    // If the balance is too low, reload it first, because the agent may have bought more credits meanwhile.
    const isReloaded = lacksCredits() && (await withLoader(() => bestEffort(balanceCredit.fetchCreditInfo())))
    if (signInCount !== auth.signInCount) return
    if (isReloaded && lacksCredits()) {
      showSnackbar(formatMessage({ id: 'insufficient_prime_credits' }))
      return onBackPress()
    }
    const id = localeSingularOrMultiple('featured_agent.booking.confirm_booking_rank_alert_description', amount)
    const startDate = calculateBookingStartDate(slot.availableDate)
    confirm(
      'featured_agent.booking.confirm_booking_alert_title',
      formatMessage({ id }, { amount: numberWithCommas(amount), date: formatDay(startDate), faTypeLabel }),
      () => void handleBookSlot(request, startDate)
    )
  }
  return { handleConfirmDurationPress, isBooking }
}
