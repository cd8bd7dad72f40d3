import { AuthTokenRecord } from '@core/network/AuthTokenRecord'
import { openDefaultStore } from '@core/storage/keyValueStore'
import { CurrentLocaleRecord } from '@core/translations/CurrentLocaleRecord'
import { Subject } from 'rxjs'

// The flavours keep a sign-in and a language of their own; here they hand both to the shared packages.

export function migrateAuthToken(accessToken: string, refreshToken: string, agentId?: string): void {
  new AuthTokenRecord(openDefaultStore()).set({ accessToken, refreshToken, agentId })
}

/** Says whose sign-in that is, once the flavour has accepted the agent. Needed where tokens name nobody. */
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

/** Something has become of the agent's listings. Whoever does it says so; screens hear it by `useListingsNews`. */
export const listingsNews = new Subject<void>()

/** An agent opens an editor, for a new listing or for one of theirs. */
export const editorOpenings = new Subject<void>()

/** Tells the flavour which ad products the agent may buy for the listing just posted. */
export const backportUpsellProductsSyncSubject = new Subject<readonly unknown[]>()

export interface PostedListing {
  listingId: string
  /** What has become of it. */
  alert: { color?: string; heading?: string; description?: string; autoHide?: boolean }
  /** Whether the agent is asked how it went. */
  asksForFeedback: boolean
  /** It was live before, and the agent has changed it. */
  isEdited?: boolean
  /** It has just gone online on the build's own marketplace. */
  isNewlyOnline?: boolean
}

/** An agent has left the flow after posting. `PostedListingHost` tells them the rest. */
export const postedListingSubject = new Subject<PostedListing>()
