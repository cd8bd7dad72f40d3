import { AuthTokenRecord } from '@core/network/AuthTokenRecord'
import { openDefaultStore } from '@core/storage/keyValueStore'

/** Returns the store for the auth tokens that this app shares with `src/features` and, in a browser, with all tabs. */
export const sharedSignIn = () => new AuthTokenRecord(openDefaultStore())
