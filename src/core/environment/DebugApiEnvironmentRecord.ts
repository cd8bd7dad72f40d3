import { key, singleton } from '@core/container/container'
import { MMKVRecord } from '@core/storage/MMKVRecord'
import { openPlainStore } from '@platform/plainStore'
import type { Environment } from '@platform/settings'

/** The API environments that an internal build can choose. */
export const DebugApiEnvironment = {
  Production: 'production',
  Integration: 'integration',
  Staging: 'staging'
} as const satisfies Record<string, Environment>
export type DebugApiEnvironment = Environment

export const debugApiEnvironmentId = key<DebugApiEnvironment>('debugApiEnvironment')

@singleton()
export class DebugApiEnvironmentRecord extends MMKVRecord<DebugApiEnvironment> {
  constructor() {
    super(openPlainStore('debug'), 'apiEnvironment')
  }

  override get(): DebugApiEnvironment {
    return super.get() ?? DebugApiEnvironment.Production
  }
}
