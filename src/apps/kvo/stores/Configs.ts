import { DebugApiEnvironmentRecord } from '@core/environment/DebugApiEnvironmentRecord'
import { makeAutoObservable, reaction } from 'mobx'
import { builtInConfigs, type ConfigRecord, setConfigSource } from '../base/addresses/configuration'
import { isInternal, type Locale } from '../base/constants/build'
import type { Environment } from '../base/constants/environments'
import type { AppState } from './AppState'

type LocaleConfigs = Partial<Record<Locale, ConfigRecord>>

/** The app's back end and service URLs, by locale. */
export class Configs {
  configs: LocaleConfigs = builtInConfigs

  constructor(readonly appStateStore: AppState) {
    makeAutoObservable(this, { appStateStore: false, getConfigs: false }, { autoBind: true, deep: false })
    setConfigSource(this)
    // When a tester selects another back end, the features shared with Sembrio have to use it, too. Public builds can't
    // change the back end.
    if (isInternal) reaction(() => this.getConfigs()?.ENV_SELECT, followBackEnd)
  }

  getConfigs(locale: string = this.appStateStore.locale): ConfigRecord | undefined {
    return this.configs[locale as Locale] ?? builtInConfigs[locale as Locale]
  }

  /** Replaces the configs of all locales. Missing configs fall back to the built-in ones. */
  setConfigs(configs?: LocaleConfigs) {
    if (configs) this.configs = configs
  }
}

function followBackEnd(backEnd?: Environment) {
  if (backEnd) new DebugApiEnvironmentRecord().matchBackEnd(backEnd)
}
