import { transient } from '@core/container/container'
import { TranslationRegistry } from '@core/translations/TranslationRegistry'

@transient()
export class ListingOverviewTranslation extends TranslationRegistry {
  static readonly namespace = 'ListingOverview'

  namespace() {
    return ListingOverviewTranslation.namespace
  }

  resource() {
    return { 'en-SG': {}, 'en-MY': {}, 'en-TH': {}, 'th-TH': {} }
  }
}
