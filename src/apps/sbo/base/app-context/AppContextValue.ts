import type { ApolloClient } from '@apollo/client'
import type { Urls } from '../addresses/urls'
import type { MediaApi } from '../media/createMediaApi'
import type { Authenticator } from '../sign-in/Authenticator'

export type FetchPolicy = NonNullable<NonNullable<ApolloClient.DefaultOptions['query']>['fetchPolicy']>

export interface GraphQLSettings {
  uri: string
  xMarket: string
  xSource: string
  /** Default fetch policy of one-off queries. */
  fetchPolicy: FetchPolicy
}

export interface AppContextValue {
  urls: Urls
  mediaApi: MediaApi
  authenticator: Authenticator | null
  apolloClientConfig: GraphQLSettings
}
