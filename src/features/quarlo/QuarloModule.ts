import { TranslationRegistry } from '@core/translations/TranslationRegistry'
import { ContainerModule } from 'inversify'
import { QuarloTranslation } from './QuarloTranslation'

export const QuarloModule = new ContainerModule(({ bind }) => {
  bind(TranslationRegistry).to(QuarloTranslation)
})
