import { transient } from '@core/container/container'
import { TranslationRegistry } from '@core/translations/TranslationRegistry'

@transient()
export class UnifiedLPITranslation extends TranslationRegistry {
  static readonly namespace = 'UnifiedLPI'

  namespace() {
    return UnifiedLPITranslation.namespace
  }

  resource() {
    return { 'en-SG': {}, 'en-MY': {}, 'en-TH': {}, 'th-TH': {} }
  }
}
