import { AuthTokenRecord } from '@core/network/AuthTokenRecord'
import { openDefaultStore } from '@core/storage/keyValueStore'
import { CurrentLocaleRecord } from '@core/translations/CurrentLocaleRecord'
import { Subject } from 'rxjs'

// The Kelvaro and Sembrio apps store the agent's tokens and language themselves. These functions copy both for the
// shared features.

export function migrateAuthToken(accessToken: string, refreshToken: string, agentId?: string): void {
  new AuthTokenRecord(openDefaultStore()).set({ accessToken, refreshToken, agentId })
}

/**
 * Stores the agent's ID with the tokens, since not every token contains the ID. Called after the Sembrio app has
 * checked that the agent may use it.
 */
export function migrateAgentId(agentId: string): void {
  const record = new AuthTokenRecord(openDefaultStore())
  const signIn = record.get()
  if (signIn && signIn.agentId !== agentId) record.set({ ...signIn, agentId })
}

export function migrateLocale(locale: string): void {
  new CurrentLocaleRecord(openDefaultStore()).set(locale)
}

export function clearMigratedData(): void {
  new AuthTokenRecord(openDefaultStore()).delete()
  new CurrentLocaleRecord(openDefaultStore()).delete()
}

/** Emits after every change to the agent's listings. Screens subscribe with `useListingsChanged`. */
export const listingsChanged = new Subject<void>()

/** How long the services' lists may lag behind a change, in ms. */
export const listDelay = 1500

/** Emits when an agent opens an editor, for a new or an existing listing. */
export const editorOpened = new Subject<void>()

/** Emits the ad products that the agent may buy for the listing just posted. */
export const backportUpsellProductsSyncSubject = new Subject<readonly unknown[]>()

export interface PostedListing {
  listingId: string
  /** The message that tells the agent whether the listing was posted. */
  alert: { color?: string; heading?: string; description?: string; autoHide?: boolean }
  asksForFeedback: boolean
  /** True if the agent has edited a listing that was already live. */
  isEdited?: boolean
  /** True if the listing has just gone live on this build's own marketplace, Kelvaro's or Sembrio's. */
  isNewlyOnline?: boolean
}

/** Emits when an agent leaves the listing creation screens after posting. `PostedListingHost` shows the outcome. */
export const postedListingSubject = new Subject<PostedListing>()
