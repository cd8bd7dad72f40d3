import { lazyComponent } from '@vimble/foundation/lazyComponent'
import {
  FEATURED_AGENT_ACCOUNT_MANAGER,
  FEATURED_AGENT_BOOKING,
  FEATURED_AGENT_BOOKING_CONFIRM,
  FEATURED_AGENT_GET_NOTIFIED,
  FEATURED_AGENT_MANAGE
} from '../../../base/constants/screenNames'
import type { Feature } from '../../../kit/Feature'
import { slideUpHeaderOptions } from '../../../kit/header-options/mainHeaderOptions'
import { SlideFromBottomOptions } from '../../../kit/header-options/SlideFromBottomOptions'
import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'
import type { BookingDuration } from '../../../stores/featured-agent/keys'
import { en } from './texts/en'
import { th } from './texts/th'

type BookingTexts = typeof en
declare module '../../../base/texts/Texts' {
  interface Texts extends BookingTexts {}
}

interface SlotParams {
  data: FeaturedAgentSlot
  tabKey: string
  /** Only set for slots of new developments: the key of their section (a `NewLaunchesKey`). */
  sectionKey?: string
}

declare module '../../../base/navigation/Routes' {
  interface Routes {
    /** `isReserveAction`: reserves a slot that isn't open yet. */
    [FEATURED_AGENT_BOOKING]: SlotParams & { isReserveAction?: boolean }
    [FEATURED_AGENT_BOOKING_CONFIRM]: SlotParams & {
      durationTabKey: BookingDuration
      isReserveAction: boolean
      fromListingRankModal: boolean
    }
    /** `isPriorityFirst`: opens the tab with the priority listings. */
    [FEATURED_AGENT_MANAGE]: SlotParams & { isPriorityFirst?: boolean }
    [FEATURED_AGENT_ACCOUNT_MANAGER]: { contactDescription?: string } | undefined
    [FEATURED_AGENT_GET_NOTIFIED]: SlotParams
  }
}

const Booking = lazyComponent(async () => (await import('./FeaturedAgentBookingStack')).FeaturedAgentBookingStack)
const Confirm = lazyComponent(
  async () => (await import('./FeaturedAgentBookingConfirmScreen')).FeaturedAgentBookingConfirmScreen
)
const Manage = lazyComponent(
  async () => (await import('../manage/FeaturedAgentManageBookingStack')).FeaturedAgentManageBookingStack
)
const AccountManager = lazyComponent(
  async () =>
    (await import('../manage/FeaturedAgentBookingAccountManagerScreen')).FeaturedAgentBookingAccountManagerScreen
)
const GetNotified = lazyComponent(async () => (await import('../manage/GetNotifiedScreen')).GetNotifiedScreen)

/** Screens to book a featured-agent slot and to manage the booking. */
export const slotBooking: Feature = {
  texts: { en, th },
  mainScreens: {
    [FEATURED_AGENT_BOOKING]: {
      component: Booking,
      title: 'featured_agent.title',
      options: () => ({ animation: 'slide_from_bottom' })
    },
    [FEATURED_AGENT_BOOKING_CONFIRM]: {
      component: Confirm,
      title: 'featured_agent.title',
      options: () => ({ animation: 'slide_from_bottom' })
    },
    [FEATURED_AGENT_MANAGE]: {
      component: Manage,
      title: 'featured_agent.booking.manage',
      options: () => ({ animation: 'slide_from_bottom' })
    },
    [FEATURED_AGENT_ACCOUNT_MANAGER]: {
      component: AccountManager,
      title: 'featured_agent.booking.account_manager_header_title',
      options: SlideFromBottomOptions
    },
    [FEATURED_AGENT_GET_NOTIFIED]: {
      component: GetNotified,
      options: ({ formatMessage }) => slideUpHeaderOptions(formatMessage({ id: 'featured_agent.get_notified.header' }))
    }
  },
  pageViews: {
    [FEATURED_AGENT_BOOKING]: 'Featured Agent Booking',
    [FEATURED_AGENT_MANAGE]: 'Featured Agent Manage Booking'
  }
}
