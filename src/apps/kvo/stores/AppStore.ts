import { makeObservable, observable } from 'mobx'
import { AppState, lastingFields } from './AppState'
import { hydrate } from './persist'

/** The root of the flavour's stores; there is one for the app's life. */
export class AppStore {
  appState = new AppState()

  constructor() {
    makeObservable(this, { appState: observable.ref })
    // The shared start-up reads the language from this record.
    void hydrate('locale', this.appState, lastingFields(this.appState))
  }
}

export default new AppStore()
