import type { AiVideoCtaLocationEnum } from '@feature/listing-creation/draft/media/mediaConstants'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { ModuleName } from '../store/states'

/** A module is shown, left forwards, or left together with the flow. */
export const EventType = { Land: 'land', Next: 'next', Exit: 'exit' } as const
export type EventType = (typeof EventType)[keyof typeof EventType]

export const trackModuleEvent = async (_module: ModuleName, _type: EventType, _store: Lcv3Store): Promise<void> => {}

export const trackPriceInsightsEvent = async (
  _label: 'generate_price_insights_click' | 'update_price_insights_click',
  _store: Lcv3Store
): Promise<void> => {}

export const trackAiVideoIntentFailure = async (
  _reason: 'technical failure(server error)' | 'not enough photos',
  _store: Lcv3Store
): Promise<void> => {}

export const trackSetAiVideoIntent = async (_location: AiVideoCtaLocationEnum, _store: Lcv3Store): Promise<void> => {}

export const trackSwitchFlowToggle = async (_store: Lcv3Store): Promise<void> => {}

export const trackSwitchConfirmation = async (
  _action: 'confirm' | 'cancel',
  _feedback: string,
  _store: Lcv3Store
): Promise<void> => {}
