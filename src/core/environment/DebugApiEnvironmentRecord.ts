import { key, singleton } from '@core/container/container'
import { MMKVRecord } from '@core/storage/MMKVRecord'
import { openPlainStore } from '@platform/plainStore'
import { type Environment, type Settings, settings } from '@platform/settings'

/** The API environments that an internal build can choose. */
export const DebugApiEnvironment = {
  Production: 'production',
  Integration: 'integration',
  Staging: 'staging'
} as const satisfies Record<string, Environment>
export type DebugApiEnvironment = Environment

export const debugApiEnvironmentId = key<DebugApiEnvironment>('debugApiEnvironment')

type BackEnd = Settings['backEnd']

/** The environment that goes with a back end of the Kelvaro flavour. The shared services have no sandbox of their own. */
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

  /** Lets the shared packages follow the flavour to another back end. */
  follow(backEnd: BackEnd): void {
    this.set(environments[backEnd])
  }
}
