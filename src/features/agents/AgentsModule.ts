import { TranslationRegistry } from '@core/translations/TranslationRegistry'
import { ContainerModule } from 'inversify'
import { AgentsTranslation } from './AgentsTranslation'

export const AgentsModule = new ContainerModule(({ bind }) => {
  bind(TranslationRegistry).to(AgentsTranslation)
})
