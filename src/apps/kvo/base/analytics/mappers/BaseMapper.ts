import type { FormatMessage } from '../../contexts/useLocalize'

// Reports match property names exactly: `ListingID`, `ListingId` and `listingId` differ on purpose.

export interface MappedListing {
  id: number | string
  /** Listing type: "SALE" or "RENT". */
  typeCode?: string | null
  property?: { typeCode?: string | null; typeGroup?: string | null } | null
}

export interface MapperOptions<L extends MappedListing = MappedListing> {
  /** The listing on screen. */
  listing?: L
  agentId?: number | string
  formatMessage?: FormatMessage
  /** Whether a notification opened the list of listings. Undefined for events that don't report their source. */
  isDeeplinkFromNotification?: boolean
  /** Campaign of the notification that opened the list. */
  currentCampaign?: string
}

/** Converts a screen's data into the properties of its events. */
export class BaseMapper<L extends MappedListing = MappedListing> {
  readonly listing: L | undefined
  readonly agentId: number | string | undefined
  readonly formatMessage: FormatMessage | undefined
  readonly isDeeplinkFromNotification: boolean | undefined
  readonly currentCampaign: string | undefined

  constructor(options: MapperOptions<L> = {}) {
    this.listing = options.listing
    this.agentId = options.agentId
    this.formatMessage = options.formatMessage
    this.isDeeplinkFromNotification = options.isDeeplinkFromNotification
    this.currentCampaign = options.currentCampaign
  }

  /** Listing properties that are sent alongside `eventPayLoad`, not inside it. */
  protected get listingBasePayload(): { listingID?: string; listingType?: string; propertyType?: string } {
    if (!this.listing) return {}
    const { id, typeCode, property } = this.listing
    return { listingID: String(id), listingType: typeCode ?? undefined, propertyType: property?.typeCode ?? undefined }
  }

  /** Listing properties that are sent inside `eventPayLoad`. */
  protected get listingProperties() {
    const { listingType, propertyType } = this.listingBasePayload
    return { listingId: this.listing?.id, propertyType, listingType }
  }

  protected get source(): { Source?: string; Campaign?: string } {
    if (this.isDeeplinkFromNotification === undefined) return {}
    return this.isDeeplinkFromNotification
      ? { Source: 'Deep-Linked Notification', Campaign: this.currentCampaign ?? '' }
      : { Source: 'In-App' }
  }
}

/** Serialises event properties as JSON. Leaves out undefined values, but keeps null. */
export const eventPayLoadOf = (properties: object): { eventPayLoad: string } => ({
  eventPayLoad: JSON.stringify(properties)
})

/** Like `eventPayLoadOf`, but returns an empty object if no property has a value. */
export const eventPayLoadIfAny = (properties: object): { eventPayLoad?: string } =>
  Object.values(properties).some(value => value !== undefined) ? eventPayLoadOf(properties) : {}
