import type { ProfileMedia } from './AgentProfile'
import type { EventFormats } from './EventFormats'
import type { EventTypes } from './EventTypes'

/** An agent's event, such as an open house. Dates are DD-MM-YYYY and times HH:MM:SS, in Singapore time. */
export interface EventDraft {
  eventName: string
  description?: string
  eventType: EventTypes
  eventFormat: EventFormats
  address?: string
  link?: string
  /** ID of the listing that is shown at an open house. */
  listingId?: string
  startDate: string
  startTime: string
  endDate: string
  endTime: string
  featuredMedia: ProfileMedia[]
}

export interface ProfileEvent extends EventDraft {
  id: number
}
