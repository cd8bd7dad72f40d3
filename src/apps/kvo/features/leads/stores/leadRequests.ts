import { NotDoneError } from '@core/network/errors'
import { withServiceIds, withTextIds } from '@service/lead-management/withTextIds'
import { leadManagementUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { addQuery, toQuery } from '../../../base/network/encode'
import { NetworkService } from '../../../base/network/NetworkService'
import type { AppState } from '../../../stores/AppState'
import type { Auth } from '../../../stores/auth/Auth'

export interface LeadResponse<T = unknown> {
  isSuccess?: boolean
  data?: T | null
}

/** Requests to the lead-management service, for the agent who is signed in when a request is sent. */
export function leadRequests(auth: Auth, appState: AppState) {
  const agentParameters = () => ({ region: COUNTRY, agentId: auth.data?.user.agentId, locale: appState.locale })
  return {
    agentParameters,

    get: async <T>(path: string, query: object = {}, version?: string) =>
      withTextIds(
        await NetworkService.get<T>(
          path,
          { data: { ...agentParameters(), ...query } },
          null,
          leadManagementUrl(appState.locale),
          version
        )
      ),

    post: async <T>(path: string, data: object, query: object = agentParameters()) =>
      withTextIds(
        await NetworkService.post<T>(
          addQuery(path, toQuery({ ...query })),
          { data: withServiceIds(data) },
          null,
          leadManagementUrl(appState.locale),
          'v2'
        )
      )
  }
}

/** Throws if the service rejects a request, which it may do in a response with status 200. */
export function assertSuccess(response: LeadResponse | null | undefined, failure: string): void {
  if (!response?.isSuccess) throw new NotDoneError(failure)
}
