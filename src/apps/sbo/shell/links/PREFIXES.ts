import { urls } from '../../base/addresses/urls'
import { APP_PREFIX } from '../../base/links/filterPrefix'

/** What links begin with that open the app's own screens. */
export const PREFIXES = [
  APP_PREFIX,
  urls('integration').consumerWeb,
  urls('staging').consumerWeb,
  urls('production').consumerWeb
]
