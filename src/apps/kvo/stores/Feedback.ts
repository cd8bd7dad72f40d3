import { makeAutoObservable } from 'mobx'
import { kvoSf2BaseUrl } from '../base/addresses/serviceUrls'
import { COUNTRY } from '../base/constants/build'
import { NetworkService } from '../base/network/NetworkService'
import { runRequest } from '../base/network/runRequest'
import type { AppState } from './AppState'
import { getHeader } from './auth/clientHeaders'

const nothingSent = { loading: false, loaded: false, success: false }

/** Sends messages to customer care, with or without a sign-in. */
export class Feedback {
  result = nothingSent

  constructor(readonly appStateStore: AppState) {
    makeAutoObservable(this, { appStateStore: false }, { autoBind: true })
  }

  async sendFeedback(fields: object): Promise<void> {
    const { locale, userAgent } = this.appStateStore
    this.onLoading()
    await runRequest({
      target: [this, 'result'],
      ignoresSignOut: true,
      send: () =>
        NetworkService.post<{ errors?: unknown } | null>(
          `/site-feedback?region=${COUNTRY}`,
          { data: { ...fields, userAgent } },
          { headers: getHeader(locale) },
          kvoSf2BaseUrl(locale)
        ),
      write: response => this.offLoading(response?.errors == null),
      writeFailure: () => this.offLoading(false),
      log: 'Error while sending feedback'
    })
  }

  onLoading() {
    this.result = { loading: true, loaded: false, success: false }
  }

  offLoading(success: boolean) {
    this.result = { loading: false, loaded: true, success }
  }

  resetStatus() {
    this.result = nothingSent
  }
}
