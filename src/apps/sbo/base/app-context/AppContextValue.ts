import type { ApolloClient } from '@apollo/client'
import type { Authenticator } from '@platform/Authenticator'
import type { Urls } from '../addresses/urls'
import type { MediaApi } from '../media/createMediaApi'

export type FetchPolicy = NonNullable<NonNullable<ApolloClient.DefaultOptions['query']>['fetchPolicy']>

/** What the GraphQL client is made with. */
export interface GraphQLSettings {
  uri: string
  xMarket: string
  xSource: string
  /** How queries that are sent once use the client's memory. */
  fetchPolicy: FetchPolicy
}

export interface AppContextValue {
  urls: Urls
  mediaApi: MediaApi
  authenticator: Authenticator | null
  apolloClientConfig: GraphQLSettings
}
