import type { AiVideoCtaLocationEnum } from '@feature/listing-creation/draft/media/mediaConstants'
import { Module } from '../../../base/constants/listingModules'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { ModuleName } from '../store/states'
import { type ActionType, EventType, stepLabels, TrackingEventCategory, TrackingEventLabel } from './events'
import {
  getDescriptionEventPayload,
  getListingTypeEventPayload,
  getLocationEventPayload,
  getModuleLandingPayload,
  getUnitDetailsEventPayload
} from './listingPayloads'
import { getAiVideoTrackingCommonPayload, getGalleryEventPayload, getPreviewEventPayload } from './mediaPayloads'
import { getPriceEventPayload, getPriceInsightsEventPayload } from './pricePayloads'

interface SegmentEvent {
  payload: object
  label: TrackingEventLabel
  store: Lcv3Store
}

export async function trackSegmentEvent({ payload, label, store }: SegmentEvent): Promise<void> {
  const { ListingCreation } = TrackingEventCategory
  store.analytics.sendAnalytics(ListingCreation, ListingCreation, payload, label)
}

const payloads: Readonly<Record<ModuleName, (store: Lcv3Store) => object>> = {
  [Module.ListingType]: getListingTypeEventPayload,
  [Module.Location]: getLocationEventPayload,
  [Module.UnitDetails]: getUnitDetailsEventPayload,
  [Module.Price]: getPriceEventPayload,
  [Module.Description]: getDescriptionEventPayload,
  [Module.Gallery]: getGalleryEventPayload,
  [Module.Preview]: getPreviewEventPayload
}

/** Tracks an event of a module. On the preview, only posting is tracked. */
export async function trackModuleEvent(module: ModuleName, type: EventType, store: Lcv3Store): Promise<void> {
  const label = stepLabels[module][type]
  if (!label) return
  const getPayload = type === EventType.Land ? getModuleLandingPayload : payloads[module]
  await trackSegmentEvent({ payload: getPayload(store), label, store })
}

export const trackPriceInsightsEvent = async (
  label: typeof TrackingEventLabel.GeneratePriceInsightsClick | typeof TrackingEventLabel.UpdatePriceInsightsClick,
  store: Lcv3Store
): Promise<void> => trackSegmentEvent({ payload: getPriceInsightsEventPayload(store), label, store })

export const trackAiVideoIntentFailure = async (
  reason: 'technical failure(server error)' | 'not enough photos',
  store: Lcv3Store
): Promise<void> =>
  trackSegmentEvent({
    payload: { ...getAiVideoTrackingCommonPayload(store), fail_reason: reason },
    label: TrackingEventLabel.AiVideoGenerationFailure,
    store
  })

export const trackSetAiVideoIntent = async (location: AiVideoCtaLocationEnum, store: Lcv3Store): Promise<void> =>
  trackSegmentEvent({
    payload: { ...getAiVideoTrackingCommonPayload(store), ai_video_button_location: location },
    label: TrackingEventLabel.AiVideoGeneration,
    store
  })

const pageOf = ({ app }: Lcv3Store) => app.modules[app.activeModuleIndex]!.name

export const getSwitchFlowTogglePayload = (page: ModuleName) => ({ switch_to: 'v2', page })

export const getSwitchFlowConfirmationPayload = (page: ModuleName, action: ActionType, feedback: string) => ({
  action,
  ...getSwitchFlowTogglePayload(page),
  feedback
})

export const trackSwitchFlowToggle = async (store: Lcv3Store): Promise<void> =>
  trackSegmentEvent({
    payload: getSwitchFlowTogglePayload(pageOf(store)),
    label: TrackingEventLabel.SwitchToggleFlow,
    store
  })

export const trackSwitchConfirmation = async (action: ActionType, feedback: string, store: Lcv3Store): Promise<void> =>
  trackSegmentEvent({
    payload: getSwitchFlowConfirmationPayload(pageOf(store), action, feedback),
    label: TrackingEventLabel.SwitchConfirmationClick,
    store
  })
