import { DebugApiEnvironmentRecord } from '@core/environment/DebugApiEnvironmentRecord'
import type { Environment } from '@platform/build/settings'
import { useCallback, useEffect, useState } from 'react'
import type { FetchPolicy } from '../../base/app-context/AppContextValue'
import { type LogLevel, logging } from '../../base/graphql/apolloClientLogger'
import { records } from '../../base/storage/records'
import { CustomVersionChecker } from '../start/CustomVersionChecker'
import { CustomFetchLogger } from './CustomFetchLogger'

export const ENVIRONMENTS = ['PRODUCTION', 'STAGING', 'DEVELOPMENT'] as const
type Endpoint = (typeof ENVIRONMENTS)[number]

/** Maps the endpoints that testers can select to the environments of the services. */
export const environmentOf: Record<Endpoint, Environment> = {
  PRODUCTION: 'production',
  STAGING: 'staging',
  DEVELOPMENT: 'integration'
}

export interface DevSettings {
  registered: boolean
  endpoint: Endpoint
  logLevel: LogLevel
  fetchLoggerEnabled: boolean
  fetchPolicy: FetchPolicy
  bypassedUpdate: boolean
}

const keys: Record<keyof DevSettings, string> = {
  registered: '@internal_dev_drawer_registered',
  endpoint: '@internal_dev_drawer_endpoint_key',
  logLevel: '@internal_dev_drawer_log_level_key',
  fetchLoggerEnabled: '@internal_dev_drawer_http_loging_key',
  fetchPolicy: '@internal_dev_drawer_fetch_policy_key',
  bypassedUpdate: '@internal_dev_drawer_bypassed_update_key'
}

export const defaults: DevSettings = {
  registered: false,
  endpoint: 'STAGING',
  logLevel: 'ERROR',
  fetchLoggerEnabled: false,
  fetchPolicy: 'no-cache',
  bypassedUpdate: false
}

const names = Object.keys(keys) as (keyof DevSettings)[]

async function load(): Promise<DevSettings> {
  const stored: Record<string, unknown> = await records.multiGet(names.map(name => [keys[name], defaults[name]]))
  return Object.fromEntries(names.map(name => [name, stored[keys[name]]])) as unknown as DevSettings
}

/** Passes the settings on to the modules that read them outside React. */
function apply({ endpoint, logLevel, fetchLoggerEnabled, bypassedUpdate }: DevSettings): void {
  CustomFetchLogger.enabled = fetchLoggerEnabled
  CustomVersionChecker.skipped = bypassedUpdate
  logging.level = logLevel
  // Also switch the features shared with Kelvaro, which would otherwise keep using another back end.
  new DebugApiEnvironmentRecord().set(environmentOf[endpoint])
}

const ignore = () => undefined

/** Loads and changes the developer settings, which persist. `settings` is undefined until they have been read. */
export function useDevSettings() {
  const [settings, setSettings] = useState<DevSettings>()

  const applySettings = useCallback((next: DevSettings) => {
    apply(next)
    setSettings(next)
  }, [])
  useEffect(() => {
    load().then(applySettings, () => applySettings(defaults))
  }, [applySettings])

  const change = <N extends keyof DevSettings>(name: N, value: DevSettings[N]) => {
    if (settings) applySettings({ ...settings, [name]: value })
    records.setItem(keys[name], value).catch(ignore)
  }
  const reset = () => {
    applySettings(defaults)
    records.multiRemove(Object.values(keys)).catch(ignore)
  }
  return { settings, change, reset }
}
