import { transient } from '@core/container/container'
import { TranslationRegistry } from '@core/translations/TranslationRegistry'

const english = { years_or_more: '{{year}} years or more' }

@transient()
export class ListingCreationTranslation extends TranslationRegistry {
  static readonly namespace = 'ListingCreation'

  namespace() {
    return ListingCreationTranslation.namespace
  }

  resource() {
    return {
      'en-SG': english,
      'en-MY': english,
      'en-TH': english,
      'th-TH': { years_or_more: '{{year}} ปีขึ้นไป' }
    }
  }
}
