import type { ProfileMedia } from './AgentProfile'
import type { EventFormats } from './EventFormats'
import type { EventTypes } from './EventTypes'

/** Days are written DD-MM-YYYY and times HH:MM:SS, both as the clocks of Singapore show them. */
export interface EventDraft {
  eventName: string
  description?: string
  eventType: EventTypes
  eventFormat: EventFormats
  address?: string
  link?: string
  /** The home that an open house shows. */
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
