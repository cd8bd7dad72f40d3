import { TranslationRegistry } from '@core/translations/TranslationRegistry'
import { ContainerModule } from 'inversify'
import { UnifiedLPITranslation } from './UnifiedLPITranslation'

export const UnifiedLPIModule = new ContainerModule(({ bind }) => {
  bind(TranslationRegistry).to(UnifiedLPITranslation)
})
