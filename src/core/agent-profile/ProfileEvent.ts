import type { ProfileMedia } from './AgentProfile'
import type { EventFormats } from './EventFormats'
import type { EventTypes } from './EventTypes'

/** Dates are written DD-MM-YYYY and times HH:MM:SS, both in Singapore time. */
export interface EventDraft {
  eventName: string
  description?: string
  eventType: EventTypes
  eventFormat: EventFormats
  address?: string
  link?: string
  /** The listing that an open house shows. */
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
