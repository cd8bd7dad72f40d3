import { urls } from '../../base/addresses/urls'
import { APP_PREFIX } from '../../base/links/filterPrefix'

/** Prefixes of the links that open screens of the app. */
export const PREFIXES = [
  APP_PREFIX,
  urls('integration').consumerWeb,
  urls('staging').consumerWeb,
  urls('production').consumerWeb
]
