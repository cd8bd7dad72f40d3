import { transient } from '@core/container/container'
import { TranslationRegistry } from '@core/translations/TranslationRegistry'

@transient()
export class AgentsTranslation extends TranslationRegistry {
  static readonly namespace = 'AgentProfile'

  namespace() {
    return AgentsTranslation.namespace
  }

  resource() {
    return { 'en-SG': {}, 'en-MY': {}, 'en-TH': {}, 'th-TH': {} }
  }
}
