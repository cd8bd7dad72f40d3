import { key } from '@core/container/container'
import { BuildProfile } from '@platform/build/BuildProfile'
import { ContainerModule } from 'inversify'
import { DebugApiEnvironmentRecord, debugApiEnvironmentId } from './DebugApiEnvironmentRecord'

export const buildProfileId = key<BuildProfile>('buildProfile')

/** `XClientAuth` and `DebugApiEnvironmentRecord` need no binding: the container creates them on request. */
export const EnvModule = new ContainerModule(({ bind }) => {
  bind(buildProfileId).toDynamicValue(() => BuildProfile.current)
  bind(debugApiEnvironmentId).toDynamicValue(({ get }) => get(DebugApiEnvironmentRecord).get())
})
