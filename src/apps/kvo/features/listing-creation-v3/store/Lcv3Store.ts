import type { Analytics } from '../../../base/analytics/createAnalytics'
import type { Locale } from '../../../base/constants/build'
import type { FeatureFlags } from '../../../base/constants/features'
import type { AlertContent, GlobalAlertVimble } from '../../../base/contexts/useGlobalAlertVimble'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import type { ProfileData } from '../../../stores/Profile'
import type {
  AppAction,
  EventsAction,
  ExperimentsDispatched,
  GalleryAction,
  ListingAction,
  PriceInsightsAction
} from './actions'
import { appReducer } from './appReducer'
import { listingReducer } from './listingReducer'
import type { ReferenceData, ValidationsData } from './ReferenceData'
import { agentReducer, eventsReducer, experimentsReducer, galleryReducer, priceInsightsReducer } from './smallReducers'
import {
  type AgentState,
  type AppState,
  agentInitialState,
  appInitialState,
  type EventsState,
  type ExperimentsState,
  eventsInitialState,
  experimentsInitialState,
  type GalleryState,
  galleryInitialState,
  type ListingState,
  listingInitialState,
  type PriceInsightsState,
  priceInsightsInitialState
} from './states'

interface Globals {
  formatMessage: FormatMessage
  locale: Locale
  agentId: number | string
  /** ID of the signed-in user, which the services log. */
  userId: number | string
  features: FeatureFlags
  globalAlert: Omit<GlobalAlertVimble, 'show'> & { show(content: AlertContent): void }
}

/** Data and services that the flow gets from the app. */
export interface StoreContext {
  readonly referenceData: ReferenceData
  readonly validationsData: ValidationsData
  readonly profile: ProfileData
  readonly globals: Globals
  readonly analytics: Analytics['adproductAnalytics']
}

interface Slices {
  readonly app: AppState
  readonly listing: ListingState
  readonly agent: AgentState
  readonly events: EventsState
  readonly experiments: ExperimentsState
  readonly priceInsights: PriceInsightsState
  readonly gallery: GalleryState
}

/**
 * The state of one editing session: one listing that is open in the editor. The properties always return the current
 * state, so read them before an `await` if you need the old values.
 */
export interface Lcv3Store extends Slices, StoreContext {
  appDispatch(action: AppAction): void
  listingDispatch(action: ListingAction): void
  eventsDispatch(action: EventsAction): void
  experimentsDispatch(action: ExperimentsDispatched): void
  priceInsightsDispatch(action: PriceInsightsAction): void
  galleryDispatch(action: GalleryAction): void
  subscribe(listener: () => void): () => void
}

const reducers = {
  app: appReducer,
  listing: listingReducer,
  agent: agentReducer,
  events: eventsReducer,
  experiments: experimentsReducer,
  priceInsights: priceInsightsReducer,
  gallery: galleryReducer
}

/** Creates the store. Calls `getContext` at every access, so that the app's data is always current. */
export function createLcv3Store(getContext: () => StoreContext): Lcv3Store & { notify(): void } {
  const slices: { -readonly [K in keyof Slices]: Slices[K] } = {
    app: appInitialState,
    listing: listingInitialState,
    agent: agentInitialState,
    events: eventsInitialState,
    experiments: experimentsInitialState,
    priceInsights: priceInsightsInitialState,
    gallery: galleryInitialState
  }
  const listeners = new Set<() => void>()
  const notify = () => {
    for (const listener of [...listeners]) listener()
  }
  const dispatcher =
    <K extends keyof Slices, A>(name: K) =>
    (action: A) => {
      const next = (reducers[name] as unknown as (state: Slices[K], action: A) => Slices[K])(slices[name], action)
      if (next === slices[name]) return
      slices[name] = next
      notify()
    }

  const store = {
    appDispatch: dispatcher<'app', AppAction>('app'),
    listingDispatch: dispatcher<'listing', ListingAction>('listing'),
    eventsDispatch: dispatcher<'events', EventsAction>('events'),
    experimentsDispatch: dispatcher<'experiments', ExperimentsDispatched>('experiments'),
    priceInsightsDispatch: dispatcher<'priceInsights', PriceInsightsAction>('priceInsights'),
    galleryDispatch: dispatcher<'gallery', GalleryAction>('gallery'),
    notify,
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    }
  }
  const read = (name: string, get: () => unknown) => Object.defineProperty(store, name, { enumerable: true, get })
  for (const name of Object.keys(slices) as (keyof Slices)[]) read(name, () => slices[name])
  for (const name of ['referenceData', 'validationsData', 'profile', 'globals', 'analytics'] as const) {
    read(name, () => getContext()[name])
  }
  return store as typeof store & Slices & StoreContext
}
