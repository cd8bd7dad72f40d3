import { AuthTokenRecord } from '@core/network/AuthTokenRecord'
import { openDefaultStore } from '@core/storage/keyValueStore'
import { CurrentLocaleRecord } from '@core/translations/CurrentLocaleRecord'
import { Subject } from 'rxjs'

// The flavours keep a sign-in and a language of their own; here they hand both to the shared packages.

export function migrateAuthToken(accessToken: string, refreshToken: string): void {
  new AuthTokenRecord(openDefaultStore()).set({ accessToken, refreshToken })
}

export function migrateLocale(locale: string): void {
  new CurrentLocaleRecord(openDefaultStore()).set(locale)
}

export function clearMigratedData(): void {
  new AuthTokenRecord(openDefaultStore()).delete()
  new CurrentLocaleRecord(openDefaultStore()).delete()
}

/** Tells the flavour to load its listings again. */
export const backportListingManagementSyncSubject = new Subject<void>()

/** Tells the flavour which ad products the agent may buy for the listing just posted. */
export const backportUpsellProductsSyncSubject = new Subject<readonly unknown[]>()
