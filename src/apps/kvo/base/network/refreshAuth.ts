import type { RestClient } from './RestClient'
import { stores } from './stores'

/** Lets requests with an expired token wait for a new one, and then retries each of them once. */
export function refreshAuth(client: RestClient, statuses = [401], errorLimit = 1): void {
  client.recover = async error => {
    const { config, response } = error
    const isRenewal = config.url.includes('/jwt/refresh-token')
    if (isRenewal || config.errorCount >= errorLimit || !response || !statuses.includes(response.status)) throw error

    const { agentToken } = config
    const newToken = await stores().auth.waitForToken(agentToken)
    if (!newToken) throw error
    const headers = new Headers(config.headers)
    if (agentToken) headers.set('Authorization', `Bearer ${newToken}`)
    return client.send({ ...config, headers, agentToken: agentToken && newToken, errorCount: 1 })
  }
}
