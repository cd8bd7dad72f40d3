import type { ListingPromptInfo } from '@service/bff/ManagedListing'
import type { TextId } from '../../../base/texts/Texts'
import { type AvailabilityActionType, AvailabilityActionTypes } from '../../../stores/listings/AvailabilityActionTypes'
import { ListingTypeCodes } from '../../../stores/listings/ListingTypeCodes'

/** Reasons to ask about a listing: it may no longer be available, it isn't any more, or there is an offer for it. */
export const PromptType = {
  NlaWarningPrompt: 'NLA_WARNING_PROMPT',
  NlaConfirmedPrompt: 'NLA_CONFIRMED_PROMPT',
  InOfferPrompt: 'IN_OFFER_PROMPT',
  None: 'NONE'
} as const
export type PromptType = (typeof PromptType)[keyof typeof PromptType]

/** Who has reported the listing: the portal, or people looking for a home. */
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

/** The option that already applies. Missing while it is unclear whether the listing is still available. */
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

/** Returns the part of the text IDs that stands for the prompt, as in "nla-warn-organic". */
export function getPromptLocaleKey({ type, source }: ListingPromptInfo): string {
  return [type && PROMPT_LOCALE_KEY_MAP[type], source && PROMPT_SOURCE_KEY_MAP[source]].filter(Boolean).join('-')
}

/** Any type but sale counts as rent, including rooms and rent with an option to buy. */
export const actionLabelsFor = (listingTypeCode: string) =>
  AgentActionLabel[!listingTypeCode || listingTypeCode === ListingTypeCodes.Sale ? 'SALE' : 'RENT']
