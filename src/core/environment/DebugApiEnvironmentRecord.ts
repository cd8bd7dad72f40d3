import { key, singleton } from '@core/container/container'
import { MMKVRecord } from '@core/storage/MMKVRecord'
import { type Environment, type Settings, settings } from '@platform/build/settings'
import { openPlainStore } from '@platform/storage/plainStore'

/** The API environments that an internal build can choose. */
export const DebugApiEnvironment = {
  Production: 'production',
  Integration: 'integration',
  Staging: 'staging'
} as const satisfies Record<string, Environment>
export type DebugApiEnvironment = Environment

export const debugApiEnvironmentId = key<DebugApiEnvironment>('debugApiEnvironment')

type BackEnd = Settings['backEnd']

/**
 * The API environment that matches each of Kelvaro's back ends. The APIs have no sandbox environment, so the sandbox
 * back end uses the integration environment.
 */
const environments: Record<BackEnd, DebugApiEnvironment> = {
  Production: DebugApiEnvironment.Production,
  Staging: DebugApiEnvironment.Staging,
  Integration: DebugApiEnvironment.Integration,
  Sandbox: DebugApiEnvironment.Integration
}

@singleton()
export class DebugApiEnvironmentRecord extends MMKVRecord<DebugApiEnvironment> {
  constructor() {
    super(openPlainStore('debug'), 'apiEnvironment')
  }

  override get(): DebugApiEnvironment {
    return super.get() ?? environments[settings.backEnd]
  }

  /** Switches to the API environment that matches the selected Kelvaro back end. */
  matchBackEnd(backEnd: BackEnd): void {
    this.set(environments[backEnd])
  }
}
