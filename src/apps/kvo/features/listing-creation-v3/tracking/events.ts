import { Module } from '../../../base/constants/listingModules'
import type { ModuleName } from '../store/states'

// Event names in analytics.

export const TrackingEventCategory = { ListingCreation: 'listing_creation_v3' } as const

export const TrackingEventLabel = {
  SelectListingTypeLand: 'select_listing_type_land',
  SelectListingTypeClickNext: 'select_listing_type_click_next',
  SelectListingTypeExit: 'select_listing_type_exit',
  SelectLocationLand: 'select_location_land',
  SelectLocationClickNext: 'select_location_click_next',
  SelectLocationExit: 'select_location_exit',
  SelectUnitDetailsLand: 'select_unit_details_land',
  SelectUnitDetailsClickNext: 'select_unit_details_click_next',
  SelectUnitDetailsExit: 'select_unit_details_exit',
  SelectPriceLand: 'select_price_land',
  SelectPriceClickNext: 'select_price_click_next',
  SelectPriceExit: 'select_price_exit',
  GeneratePriceInsightsClick: 'generate_price_insights_click',
  UpdatePriceInsightsClick: 'update_price_insights_click',
  SelectDescriptionLand: 'select_description_land',
  SelectDescriptionClickNext: 'select_description_click_next',
  SelectDescriptionExit: 'select_description_exit',
  SelectGalleryLand: 'select_gallery_land',
  SelectGalleryClickNext: 'select_gallery_click_next',
  SelectGalleryExit: 'select_gallery_exit',
  AiVideoGeneration: 'ai_video_generate_click',
  AiVideoGenerationFailure: 'ai_video_generation_intent_failed',
  PreviewClickPost: 'preview_click_post',
  SwitchToggleFlow: 'switch_flow_toggle',
  SwitchConfirmationClick: 'switch_confirmation_click'
} as const
export type TrackingEventLabel = (typeof TrackingEventLabel)[keyof typeof TrackingEventLabel]

/**
 * Types of analytics events: `Land` when a module is shown, `Next` when the agent goes on to the next module, and
 * `Exit` when the agent leaves the flow.
 */
export const EventType = { Land: 'land', Next: 'next', Exit: 'exit' } as const
export type EventType = (typeof EventType)[keyof typeof EventType]

/** Whether the agent confirmed or cancelled the switch to the older listing editor. */
export const ActionType = { Confirm: 'confirm', Cancel: 'cancel' } as const
export type ActionType = (typeof ActionType)[keyof typeof ActionType]

const { Land, Next, Exit } = EventType

export const stepLabels: Readonly<Record<ModuleName, { readonly [T in EventType]?: TrackingEventLabel }>> = {
  [Module.ListingType]: {
    [Land]: TrackingEventLabel.SelectListingTypeLand,
    [Next]: TrackingEventLabel.SelectListingTypeClickNext,
    [Exit]: TrackingEventLabel.SelectListingTypeExit
  },
  [Module.Location]: {
    [Land]: TrackingEventLabel.SelectLocationLand,
    [Next]: TrackingEventLabel.SelectLocationClickNext,
    [Exit]: TrackingEventLabel.SelectLocationExit
  },
  [Module.UnitDetails]: {
    [Land]: TrackingEventLabel.SelectUnitDetailsLand,
    [Next]: TrackingEventLabel.SelectUnitDetailsClickNext,
    [Exit]: TrackingEventLabel.SelectUnitDetailsExit
  },
  [Module.Price]: {
    [Land]: TrackingEventLabel.SelectPriceLand,
    [Next]: TrackingEventLabel.SelectPriceClickNext,
    [Exit]: TrackingEventLabel.SelectPriceExit
  },
  [Module.Description]: {
    [Land]: TrackingEventLabel.SelectDescriptionLand,
    [Next]: TrackingEventLabel.SelectDescriptionClickNext,
    [Exit]: TrackingEventLabel.SelectDescriptionExit
  },
  [Module.Gallery]: {
    [Land]: TrackingEventLabel.SelectGalleryLand,
    [Next]: TrackingEventLabel.SelectGalleryClickNext,
    [Exit]: TrackingEventLabel.SelectGalleryExit
  },
  [Module.Preview]: { [Next]: TrackingEventLabel.PreviewClickPost }
}
