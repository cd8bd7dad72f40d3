import { DebugApiEnvironmentRecord } from '@core/environment/DebugApiEnvironmentRecord'
import { makeAutoObservable, reaction } from 'mobx'
import { builtInConfigs, type ConfigRecord, readConfigsFrom } from '../base/addresses/configuration'
import { isInternal, type Locale } from '../base/constants/build'
import type { Environment } from '../base/constants/environments'
import type { AppState } from './AppState'

type LocaleConfigs = Partial<Record<Locale, ConfigRecord>>

/** Which back end the app talks to, and where its services are, by locale. */
export class Configs {
  configs: LocaleConfigs = builtInConfigs

  constructor(readonly appStateStore: AppState) {
    makeAutoObservable(this, { appStateStore: false, getConfigs: false }, { autoBind: true, deep: false })
    readConfigsFrom(this)
    // Agents have the back end of their build, on both sides of the app.
    if (isInternal) reaction(() => this.getConfigs()?.ENV_SELECT, followBackEnd)
  }

  getConfigs(locale: string = this.appStateStore.locale): ConfigRecord | undefined {
    return this.configs[locale as Locale] ?? builtInConfigs[locale as Locale]
  }

  /** Replaces the configurations of all locales; one that is missing falls back to the built-in one. */
  setConfigs(configs?: LocaleConfigs) {
    if (configs) this.configs = configs
  }
}

function followBackEnd(backEnd?: Environment) {
  if (backEnd) new DebugApiEnvironmentRecord().follow(backEnd)
}
