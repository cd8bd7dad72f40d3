import { createAuthenticator } from '@platform/Authenticator'
import { type Environment, settings } from '@platform/settings'
import { graphqlUrl, imageUrl, mediaApiUrl, urls } from '../addresses/urls'
import { createMediaApi } from '../media/createMediaApi'
import type { AppContextValue, FetchPolicy } from './AppContextValue'

/** The configuration of the flavour for one of its back ends. */
export function createAppContext(environment: Environment, fetchPolicy: FetchPolicy = 'no-cache'): AppContextValue {
  const configuration = settings.sembrioSignIn[environment]
  const authenticator = configuration ? createAuthenticator() : null
  authenticator?.initialize(configuration).catch(() => undefined)
  return {
    urls: urls(environment),
    mediaApi: createMediaApi(mediaApiUrl(environment), imageUrl(environment)),
    authenticator,
    apolloClientConfig: {
      uri: graphqlUrl(environment),
      xMarket: 'MY',
      xSource: settings.sembrioSource,
      fetchPolicy
    }
  }
}
