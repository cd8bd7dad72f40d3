import type { ListingPromptInfo } from '@service/bff/ManagedListing'
import type { TextId } from '../../../base/texts/Texts'
import { type AvailabilityActionType, AvailabilityActionTypes } from '../../../stores/listings/AvailabilityActionTypes'
import { ListingTypeCodes } from '../../../stores/listings/ListingTypeCodes'

/** Why the agent is asked to update a listing: it may be unavailable, it is unavailable, or it has an offer. */
export const PromptType = {
  NlaWarningPrompt: 'NLA_WARNING_PROMPT',
  NlaConfirmedPrompt: 'NLA_CONFIRMED_PROMPT',
  InOfferPrompt: 'IN_OFFER_PROMPT',
  None: 'NONE'
} as const
export type PromptType = (typeof PromptType)[keyof typeof PromptType]

/** Who has reported the listing: the portal (internal) or home seekers (organic). */
export const PromptSource = { Internal: 'INTERNAL', Organic: 'ORGANIC' } as const
export type PromptSource = (typeof PromptSource)[keyof typeof PromptSource]

export const VariantType = { Error: 'error', Info: 'info' } as const
export type VariantType = (typeof VariantType)[keyof typeof VariantType]

export const PROMPT_LOCALE_KEY_MAP: Readonly<Record<PromptType, string>> = {
  [PromptType.None]: 'none',
  [PromptType.InOfferPrompt]: 'ongoing-offer',
  [PromptType.NlaConfirmedPrompt]: 'nla-confirm',
  [PromptType.NlaWarningPrompt]: 'nla-warn'
}

export const PROMPT_SOURCE_KEY_MAP: Readonly<Record<PromptSource, string>> = {
  [PromptSource.Internal]: 'internal',
  [PromptSource.Organic]: 'organic'
}

export const LISTING_PROMPT_VARIANTS: Readonly<Partial<Record<PromptType, VariantType>>> = {
  [PromptType.InOfferPrompt]: VariantType.Info,
  [PromptType.NlaConfirmedPrompt]: VariantType.Error,
  [PromptType.NlaWarningPrompt]: VariantType.Error
}

/** Preselected option by type of prompt. Missing if the listing is, or may be, unavailable. */
export const AgentActionOptionSelected: Readonly<Partial<Record<PromptType, AvailabilityActionType>>> = {
  [PromptType.InOfferPrompt]: AvailabilityActionTypes.InOffer,
  [PromptType.None]: AvailabilityActionTypes.Available
}

const labels = {
  [AvailabilityActionTypes.Available]: 'listing_availability_status.agent-action.option.available',
  [AvailabilityActionTypes.InOffer]: 'listing_availability_status.agent-action.option.ongoing-offer'
} as const

export const AgentActionLabel = {
  [ListingTypeCodes.Sale]: {
    ...labels,
    [AvailabilityActionTypes.Completed]: 'listing_availability_status.agent-action.option.sold'
  },
  [ListingTypeCodes.Rent]: {
    ...labels,
    [AvailabilityActionTypes.Completed]: 'listing_availability_status.agent-action.option.rented'
  }
} as const satisfies Record<string, Record<AvailabilityActionType, TextId>>

/** Returns the part of a text ID that identifies the prompt, such as "nla-warn-organic". */
export function getPromptLocaleKey({ type, source }: ListingPromptInfo): string {
  return [type && PROMPT_LOCALE_KEY_MAP[type], source && PROMPT_SOURCE_KEY_MAP[source]].filter(Boolean).join('-')
}

/** Returns the option labels for a listing type. All types except sale use the labels for rent. */
export const actionLabelsFor = (listingTypeCode: string) =>
  AgentActionLabel[!listingTypeCode || listingTypeCode === ListingTypeCodes.Sale ? 'SALE' : 'RENT']
