import { ApolloClient, ApolloLink, HttpLink, InMemoryCache } from '@apollo/client'
import type { GraphQLSettings } from '../app-context/AppContextValue'
import { getUserAgent } from '../services/getUserAgent'
import { signedFetch } from '../sign-in/signedFetch'
import { getCurrentLanguageCode } from './getCurrentLanguageCode'
import { reportErrors } from './reportErrors'

/** Creates the client of Sembrio's GraphQL service. `signedFetch` adds the agent's cookies and stores new tokens. */
export function createClient({ uri, xSource, xMarket, fetchPolicy }: GraphQLSettings): ApolloClient {
  const transport = new HttpLink({
    uri,
    credentials: 'omit',
    headers: {
      // With the newer GraphQL content type, the client would treat errors as results, and drop their status.
      accept: 'application/json',
      'user-agent': getUserAgent(),
      'accept-language': getCurrentLanguageCode(),
      'x-source': xSource,
      'x-market': xMarket
    },
    fetch: (address, { method, headers, body } = {}) =>
      signedFetch(String(address), { method, headers, body: body as string })
  })
  return new ApolloClient({
    link: ApolloLink.from([reportErrors, transport]),
    // Don't merge photos: a save returns all photos of the listing, so missing ones were deleted.
    cache: new InMemoryCache({ typePolicies: { Listing: { fields: { images: { merge: false } } } } }),
    // Don't deduplicate: a repeated query must return the latest state.
    defaultOptions: { query: { fetchPolicy, context: { queryDeduplication: false } } },
    devtools: { enabled: false }
  })
}
