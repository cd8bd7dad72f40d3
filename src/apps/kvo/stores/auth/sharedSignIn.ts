import { AuthTokenRecord } from '@core/network/AuthTokenRecord'
import { openDefaultStore } from '@core/storage/keyValueStore'

/** The sign-in that the flavour shares with the other packages and, in a browser, with all tabs. */
export const sharedSignIn = () => new AuthTokenRecord(openDefaultStore())
