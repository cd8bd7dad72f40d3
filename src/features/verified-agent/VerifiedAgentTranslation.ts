/*
 * Declares the translation namespace of the verified agent feature and its four locales.
 */
import { transient } from '@core/container/container'
import { TranslationRegistry } from '@core/translations/TranslationRegistry'

@transient()
export class VerifiedAgentTranslation extends TranslationRegistry {
  /**
   * Static, so that the namespace can be read without an instance.
   */
  static readonly namespace = 'VerifiedAgent'

  namespace() {
    return VerifiedAgentTranslation.namespace
  }

  resource() {
    return { 'en-SG': {}, 'en-MY': {}, 'en-TH': {}, 'th-TH': {} }
  }
}
