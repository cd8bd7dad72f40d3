import { aiServiceUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY, type Country, type Locale } from '../../../base/constants/build'
import { ask } from '../../../base/network/ask'
import { NetworkService } from '../../../base/network/NetworkService'
import { isOutcomeUnknown } from '../../../base/network/RequestError'
import {
  type AiDescriptionAnswer,
  type AiDescriptionAttempts,
  AppActions,
  EventsActions,
  ExperimentsAction,
  ListingActions
} from '../store/actions'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { EventPath, FieldPath } from '../store/paths'
import { AiDescriptionGenerationStatus } from '../store/states'
import { type AiDescriptionRequest, getAiDescriptionRequest } from './getAiDescriptionRequest'

type AgentId = Lcv3Store['globals']['agentId']

const ofAgent = (agentId: AgentId, region: Country) => `?agentId=${agentId}&region=${region}`

export const getExperimentsChatGptGenerateListingDescription = (
  request: AiDescriptionRequest,
  locale: Locale,
  agentId: AgentId,
  country: Country
): Promise<AiDescriptionAnswer> =>
  NetworkService.post(
    `/chatgpt/listing-description${ofAgent(agentId, country)}`,
    { data: request },
    { timeout: 10_000 },
    aiServiceUrl(locale)
  )

export const getExperimentsChatGptAgentAttemptDetails = (
  locale: Locale,
  agentId: AgentId,
  country: Country
): Promise<AiDescriptionAttempts> =>
  NetworkService.get(
    `/chatgpt/attempt-details${ofAgent(agentId, country)}`,
    undefined,
    { headers: { 'Content-Type': 'application/json' } },
    aiServiceUrl(locale)
  )

/** Without an answer, the counts stay as they were. */
export async function fetchAiDescriptionTotalAttempts({ globals, experimentsDispatch }: Lcv3Store): Promise<void> {
  try {
    const payload = await getExperimentsChatGptAgentAttemptDetails(globals.locale, globals.agentId, COUNTRY)
    experimentsDispatch({ type: ExperimentsAction.UpdateAiDescriptonTotalAttempts, payload })
  } catch {
    // The card is shown again soon enough.
  }
}

export async function fetchAiDescription(
  request: AiDescriptionRequest,
  { globals, experimentsDispatch }: Lcv3Store
): Promise<AiDescriptionAnswer> {
  experimentsDispatch({
    type: ExperimentsAction.UpdateAiDescriptionStatus,
    payload: AiDescriptionGenerationStatus.Loading
  })
  try {
    const { locale, agentId } = globals
    const payload = await getExperimentsChatGptGenerateListingDescription(request, locale, agentId, COUNTRY)
    experimentsDispatch({ type: ExperimentsAction.UpdateAiDescripton, payload })
    return payload
  } catch (error) {
    const payload = error instanceof Error ? error.message : String(error)
    experimentsDispatch({ type: ExperimentsAction.UpdateAiDescriptionError, payload })
    throw error
  }
}

/** Has the headline and the description written, in the place of those that are there. */
export async function generateDescription(store: Lcv3Store): Promise<void> {
  const { appDispatch, listingDispatch, eventsDispatch } = store
  if (store.experiments.aiDescription.status === AiDescriptionGenerationStatus.Loading) return
  const set = (key: FieldPath, value: unknown) =>
    listingDispatch({ type: ListingActions.UpdateListingProperty, payload: { key, value } })
  const count = (key: EventPath, value: unknown) =>
    eventsDispatch({ type: EventsActions.UpdateEventProperty, payload: { key, value } })

  appDispatch({ type: AppActions.UpdateLoadingMessageId, payload: 'loader.loading' })
  await ask({
    send: () => fetchAiDescription(getAiDescriptionRequest(store), store),
    write({ headline, text }) {
      const market = COUNTRY.toUpperCase()
      set('listing.data.localizedHeadline', headline)
      set('listing.data.headlines', { [market]: headline })
      set('listing.data.localizedDescription', text)
      set('listing.data.descriptions', { [market]: text })
      count('events.isAiDescriptionAutofillUsed', true)
      count('events.aiDescriptionAutofillAttempts', store.events.aiDescriptionAutofillAttempts + 1)
    },
    log: 'Error while having the texts of a listing written',
    onFailure(error) {
      const { formatMessage, globalAlert } = store.globals
      globalAlert.show({
        color: 'red',
        heading: formatMessage({ id: 'common.something_went_wrong' }),
        description: formatMessage({ id: 'errors.failed_to_generate_description' }),
        offsetBottomNav: true
      })
      // The service may have counted this attempt.
      if (isOutcomeUnknown(error)) void fetchAiDescriptionTotalAttempts(store)
    }
  })
  appDispatch({ type: AppActions.UpdateLoadingMessageId, payload: '' })
}
