/*
 * Registers the texts of the verified agent feature as a TranslationRegistry in containers that
 * load this module.
 */
import { TranslationRegistry } from '@core/translations/TranslationRegistry'
import { ContainerModule } from 'inversify'
import { VerifiedAgentTranslation } from './VerifiedAgentTranslation'

export const VerifiedAgentModule = new ContainerModule(({ bind }) => {
  bind(TranslationRegistry).to(VerifiedAgentTranslation)
})
