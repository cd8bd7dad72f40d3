import type {
  FEATURED_AGENT_ACCOUNT_MANAGER,
  FEATURED_AGENT_BOOKING,
  FEATURED_AGENT_BOOKING_CONFIRM,
  FEATURED_AGENT_GET_NOTIFIED,
  FEATURED_AGENT_MANAGE
} from '../../../base/constants/screenNames'
import type { Feature } from '../../../kit/Feature'
import type { FeaturedAgentSlot } from '../../../stores/featured-agent/FeaturedAgentSlot'
import { en } from './texts/en'
import { th } from './texts/th'

type BookingTexts = typeof en
declare module '../../../base/texts/Texts' {
  interface Texts extends BookingTexts {}
}

interface ChosenSlot {
  data: FeaturedAgentSlot
  tabKey: string
  /** The group of a new launch; see `NewLaunchesKey`. */
  sectionKey?: string
}

declare module '../../../base/navigation/Routes' {
  interface Routes {
    /** `isReserveAction`: the slot is not open yet. */
    [FEATURED_AGENT_BOOKING]: ChosenSlot & { isReserveAction?: boolean }
    [FEATURED_AGENT_BOOKING_CONFIRM]: {
      /** The slot as it was before the booking. */
      data: FeaturedAgentSlot
      tabKey: string
      durationTabKey: string
      isReserveAction: boolean
      fromListingRankModal: boolean
    }
    [FEATURED_AGENT_MANAGE]: ChosenSlot
    [FEATURED_AGENT_ACCOUNT_MANAGER]: { contactDescription?: string } | undefined
    [FEATURED_AGENT_GET_NOTIFIED]: ChosenSlot
  }
}

/** One slot: its booking, and what the agent does with it afterwards. */
export const slotBooking: Feature = {
  texts: { en, th }
}
