import { ApolloClient, ApolloLink, HttpLink, InMemoryCache } from '@apollo/client'
import type { GraphQLSettings } from '../app-context/AppContextValue'
import { getUserAgent } from '../services/getUserAgent'
import { signedFetch } from '../sign-in/signedFetch'
import { getCurrentLanguageCode } from './getCurrentLanguageCode'
import { reportErrors } from './reportErrors'

/** The one client of Sembrio's GraphQL service. `signedFetch` knows the agent, and keeps renewed tokens. */
export function createClient({ uri, xSource, xMarket, fetchPolicy }: GraphQLSettings): ApolloClient {
  const transport = new HttpLink({
    uri,
    credentials: 'omit',
    headers: {
      // In the newer type, the client takes refusals for answers, and forgets their status.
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
    // The answer to a save has all pictures of the listing: where it has fewer, some were deleted.
    cache: new InMemoryCache({ typePolicies: { Listing: { fields: { images: { merge: false } } } } }),
    // Whoever asks again wants to know what has become of it since the last question.
    defaultOptions: { query: { fetchPolicy, context: { queryDeduplication: false } } },
    devtools: { enabled: false }
  })
}
