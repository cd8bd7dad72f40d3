import { authUrl, bffUrl } from '../addresses/serviceUrls'
import { NO_INTERNET_ERROR, RequestRetryType } from '../constants/network'
import { addQuery, type Fields, joinAddress, toQuery } from './encode'
import { RestClient, type RestOptions } from './RestClient'
import { refreshAuth } from './refreshAuth'
import { stores } from './stores'

export interface RequestOptions extends Omit<RestOptions, 'signal'> {
  /** Sends the request without a token. Unless a base URL is given, it goes to the authentication service. */
  isAuth?: boolean
  /** Resolves to `status`, `data` and `header` instead of only the body. */
  includeHttpResponse?: boolean
  /** How the agent can retry the request if the phone is offline. */
  retry?: { id: string; request: () => void; type: 'SNACKBAR' | 'NONE' }
  qs?: { encode?: boolean }
  cancelToken?: AbortSignal
}

/** Creates the request methods that stores use. All of them share one client. */
export function createNetworkService(rawClient: RestClient) {
  refreshAuth(rawClient)

  const call =
    (method: string) =>
    async <T = unknown>(
      path: string,
      request?: { data?: unknown } | null,
      options?: RequestOptions | null,
      baseAddress?: string,
      version = 'v1'
    ): Promise<T> => {
      const { isAuth, includeHttpResponse, retry, qs, cancelToken, ...rest } = options ?? {}
      const { appState, netinfo } = stores()
      const base = baseAddress ?? (isAuth ? authUrl : bffUrl)(appState.locale) ?? ''
      const address = joinAddress(base, version, path)
      const isGet = method === 'GET'
      const query = isGet ? toQuery(request?.data as Fields, qs?.encode === false ? String : undefined) : ''
      try {
        const { status, data, headers } = await rawClient.request<T>(
          method,
          addQuery(address, query),
          isGet ? undefined : request?.data,
          { ...rest, ignoreAuth: isAuth || rest.ignoreAuth, signal: cancelToken }
        )
        if (retry) netinfo.hideSnackbar(retry.id)
        return (includeHttpResponse ? { status, data, header: Object.fromEntries(headers) } : data) as T
      } catch (error) {
        if (error === NO_INTERNET_ERROR && retry?.type === RequestRetryType.Snackbar) {
          netinfo.pendingRetries.set(retry.id, retry.request)
          netinfo.showSnackbar()
        }
        throw error
      }
    }

  return {
    rawClient,
    get: call('GET'),
    post: call('POST'),
    put: call('PUT'),
    patch: call('PATCH'),
    del: call('DELETE'),

    /** Sends a GraphQL query to an absolute URL. `ignoreAuth` leaves out the agent's token. */
    async graphqlService<T = unknown>(
      address: string,
      { data, headers }: { data: { query: string; variables?: object; headers?: Headers }; headers?: Headers },
      ignoreAuth = false
    ): Promise<T> {
      const { headers: inner, ...body } = data
      return (await rawClient.post<T>(address, body, { headers: { ...inner, ...headers }, ignoreAuth })).data
    }
  }
}

type Headers = Record<string, string>

export const NetworkService = createNetworkService(new RestClient())

export default NetworkService
