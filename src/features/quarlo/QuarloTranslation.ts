import { transient } from '@core/container/container'
import { TranslationRegistry } from '@core/translations/TranslationRegistry'

@transient()
export class QuarloTranslation extends TranslationRegistry {
  static readonly namespace = 'Quarlo'

  namespace() {
    return QuarloTranslation.namespace
  }

  resource() {
    return { 'en-SG': {}, 'en-MY': {}, 'en-TH': {}, 'th-TH': {} }
  }
}
