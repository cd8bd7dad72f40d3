import { AuthTokenRecord } from '@core/network/AuthTokenRecord'
import { openDefaultStore } from '@core/storage/keyValueStore'
import { CurrentLocaleRecord } from '@core/translations/CurrentLocaleRecord'
import { Subject } from 'rxjs'

// The flavours store their own sign-in and language, and pass both to the shared packages here.

export function migrateAuthToken(accessToken: string, refreshToken: string, agentId?: string): void {
  new AuthTokenRecord(openDefaultStore()).set({ accessToken, refreshToken, agentId })
}

/** Adds the agent's ID to the sign-in once the flavour has accepted the agent. Not every token contains the ID. */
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

/** Emits when an agent opens an editor, for a new or an existing listing. */
export const editorOpened = new Subject<void>()

/** Emits the ad products that the agent may buy for the listing just posted. */
export const backportUpsellProductsSyncSubject = new Subject<readonly unknown[]>()

export interface PostedListing {
  listingId: string
  /** Message about the outcome. */
  alert: { color?: string; heading?: string; description?: string; autoHide?: boolean }
  asksForFeedback: boolean
  /** The listing was already live, and the agent has changed it. */
  isEdited?: boolean
  /** The listing has just gone live on the build's own marketplace. */
  isNewlyOnline?: boolean
}

/** Emits when an agent leaves the flow after posting. `PostedListingHost` shows the outcome. */
export const postedListingSubject = new Subject<PostedListing>()
