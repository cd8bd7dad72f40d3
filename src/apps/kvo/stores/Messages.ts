import { makeAutoObservable, runInAction } from 'mobx'
import { bffUrl } from '../addresses/serviceUrls'
import { COUNTRY } from '../constants/build'
import { logFailure } from '../logging/logFailure'
import { NetworkService } from '../network/NetworkService'
import type { AppState } from './AppState'

const none = { archived: 0, inbox: 0, new: 0 }

/** How many messages the agent has. */
export class Messages {
  messagesData = none

  constructor(readonly appStateStore: AppState) {
    makeAutoObservable(this, { appStateStore: false }, { autoBind: true })
  }

  async fetchMessagesCount(): Promise<void> {
    let counts = none
    try {
      const path = `/message/count?region=${COUNTRY}`
      counts = await NetworkService.get(path, null, null, bffUrl(this.appStateStore.locale))
    } catch (error) {
      logFailure('Error while fetching messages count', error)
    }
    runInAction(() => {
      this.messagesData = counts
    })
  }
}
