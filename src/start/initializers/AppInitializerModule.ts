import { ContainerModule } from 'inversify'
import { AnalyticsInitializer } from './AnalyticsInitializer'
import { AppInitializer } from './AppInitializer'
import { DatabaseInitializer } from './DatabaseInitializer'
import { LeftoversInitializer } from './LeftoversInitializer'
import { LocaleInitializer } from './LocaleInitializer'
import { MMKVInitializer } from './MMKVInitializer'
import { PushInitializer } from './PushInitializer'
import { SentryInitializer } from './SentryInitializer'

export const AppInitializerModule = new ContainerModule(({ bind }) => {
  bind(AppInitializer).to(AnalyticsInitializer)
  bind(AppInitializer).to(DatabaseInitializer)
  bind(AppInitializer).to(SentryInitializer)
  bind(AppInitializer).to(MMKVInitializer)
  bind(AppInitializer).to(LeftoversInitializer)
  bind(AppInitializer).to(LocaleInitializer)
  bind(AppInitializer).to(PushInitializer)
})
