import type { AccountManager as AccountManagerDetails } from '@service/billing-selfserve/BillingSelfserveApi'
import { makeAutoObservable } from 'mobx'
import { RequestError } from '../base/network/RequestError'
import { discardResponses, runRequest } from '../base/network/runRequest'
import type { AppState } from './AppState'
import { requestAccountManager } from './accountManagerRequest'
import type { Auth } from './auth/Auth'

const isNotFound = (error: unknown) => error instanceof RequestError && error.response?.status === 404

/** The agent's account manager. Only loaded once. */
export class AccountManager {
  cachedAccountManagerDetails: AccountManagerDetails | null = null

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState
  ) {
    makeAutoObservable(
      this,
      {
        authStore: false,
        appStateStore: false,
        getCachedAccountManagerDetails: false
      },
      { autoBind: true, deep: false }
    )
  }

  /** Loads the agent's account manager. Resolves to null if there is none. Never settles after a sign-out. */
  async fetchAccountManagerDetails(): Promise<AccountManagerDetails | null> {
    return (
      this.cachedAccountManagerDetails ??
      new Promise((resolve, reject) => {
        void runRequest({
          target: [this, 'cachedAccountManagerDetails'],
          send: () => requestAccountManager(this.appStateStore.locale, this.authStore.data?.user.umstid),
          write: details => {
            this.cachedAccountManagerDetails = details
          },
          onSuccess: resolve,
          onFailure: error => (isNotFound(error) ? resolve(null) : reject(error))
        })
      })
    )
  }

  getCachedAccountManagerDetails(): AccountManagerDetails | null {
    return this.cachedAccountManagerDetails
  }

  clear() {
    discardResponses(this)
    this.cachedAccountManagerDetails = null
  }
}
