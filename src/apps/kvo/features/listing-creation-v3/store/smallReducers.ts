import {
  EventsActions,
  type EventsPayloads,
  ExperimentsAction,
  type ExperimentsPayloads,
  GalleryActions,
  type GalleryPayloads,
  PriceInsightsActions,
  type PriceInsightsPayloads
} from './actions'
import { createReducer, type Operations } from './createReducer'
import { merge, withValueAt } from './records'
import {
  type AgentState,
  AiDescriptionGenerationStatus,
  type EventsState,
  type ExperimentsState,
  type GalleryState,
  type PriceInsightsState,
  PriceInsightsStatus,
  priceInsightsInitialState
} from './states'

export const agentReducer = (state: AgentState): AgentState => state

export const eventsReducer = createReducer<EventsState, EventsPayloads>({
  [EventsActions.UpdateEventProperty]: (state, { payload }) =>
    withValueAt(state, payload.key.replace(/^events\./, ''), payload.value)
})

type ExperimentsOperation<T extends keyof ExperimentsPayloads> = Operations<ExperimentsState, ExperimentsPayloads>[T]

const withAiDescription = (
  { aiDescription }: ExperimentsState,
  changes: Partial<ExperimentsState['aiDescription']>
): ExperimentsState => ({ aiDescription: { ...aiDescription, ...changes } })

export const updateAiDescription: ExperimentsOperation<typeof ExperimentsAction.UpdateAiDescripton> = (
  state,
  { payload: { headline, text: description, remainingAttempts = null, totalAttempts = null } }
) =>
  withAiDescription(state, {
    headline,
    description,
    remainingAttempts,
    totalAttempts,
    status: AiDescriptionGenerationStatus.Success
  })

export const updateAiDescriptionAttempts: ExperimentsOperation<
  typeof ExperimentsAction.UpdateAiDescriptonTotalAttempts
> = (state, { payload: { remainingAttempts = null, totalAttempts = null } }) =>
  withAiDescription(state, { remainingAttempts, totalAttempts })

export const updateAiDescriptionStatus: ExperimentsOperation<typeof ExperimentsAction.UpdateAiDescriptionStatus> = (
  state,
  { payload: status }
) => withAiDescription(state, { status })

export const updateAiDescriptionError: ExperimentsOperation<typeof ExperimentsAction.UpdateAiDescriptionError> = (
  state,
  { payload }
) => withAiDescription(state, { error: payload || null, status: AiDescriptionGenerationStatus.Error })

export const experimentsReducer = createReducer<ExperimentsState, ExperimentsPayloads>({
  [ExperimentsAction.UpdateAiDescripton]: updateAiDescription,
  [ExperimentsAction.UpdateAiDescriptonTotalAttempts]: updateAiDescriptionAttempts,
  [ExperimentsAction.UpdateAiDescriptionStatus]: updateAiDescriptionStatus,
  [ExperimentsAction.UpdateAiDescriptionError]: updateAiDescriptionError
})

export const updatePriceInsights: Operations<
  PriceInsightsState,
  PriceInsightsPayloads
>[typeof PriceInsightsActions.UpdatePriceInsights] = (_, { payload }) => {
  const hasFigures = payload?.proxyPrice || payload?.transactionsData?.medianTransactedPrice
  return {
    insights: payload ?? null,
    status: hasFigures ? PriceInsightsStatus.Success : PriceInsightsStatus.NotAvailable
  }
}

export const priceInsightsReducer = createReducer<PriceInsightsState, PriceInsightsPayloads>({
  [PriceInsightsActions.UpdatePriceInsights]: updatePriceInsights,
  [PriceInsightsActions.ResetPriceInsights]: () => priceInsightsInitialState,
  [PriceInsightsActions.UpdatePriceInsightsStatus]: (state, { payload: status }) => ({ ...state, status })
})

export const galleryReducer = createReducer<GalleryState, GalleryPayloads>({
  [GalleryActions.UpdateGallery]: (state, { payload }) => merge(state, payload)
})
