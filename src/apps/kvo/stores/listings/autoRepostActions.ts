import { UnreadableResponse } from '@core/payments/SinglePayments'
import { runInAction } from 'mobx'
import { autoRepostUrl } from '../../base/addresses/serviceUrls'
import { COUNTRY } from '../../base/constants/build'
import { NOOP } from '../../base/constants/common'
import { convertSelectedSchedulesToSchedules, type SelectedSchedules } from '../../base/dates/autoRepost'
import { NetworkService } from '../../base/network/NetworkService'
import { runRequest } from '../../base/network/runRequest'
import type { ListingId } from './Listing'
import type { Listings } from './Listings'

type Callback = () => unknown
/** Called with the error if the request failed, or without an error if the service refused. */
type FailureCallback = (error?: unknown) => unknown

export interface AutoRepostRequest {
  listingId: ListingId
  /** For example "2026-06-15 23:59:59". */
  startDate: string
  endDate: string
  schedules: SelectedSchedules
  /** Days between two reposts, instead of a schedule by weekday. */
  recurring?: number | null
  origin: string
  autoRepostId?: number
}

export function createAutoRepost(
  this: Listings,
  request: AutoRepostRequest,
  successCallback?: Callback,
  failureCallback?: FailureCallback
): Promise<void> {
  return send(this, 'create', bodyOf(request), true, successCallback, failureCallback)
}

export function editAutoRepost(
  this: Listings,
  request: AutoRepostRequest,
  successCallback?: Callback,
  failureCallback?: FailureCallback
): Promise<void> {
  const body = { id: request.autoRepostId, ...bodyOf(request) }
  return send(this, 'edit', body, true, successCallback, failureCallback)
}

export function stopAutoRepost(
  this: Listings,
  { listingId, origin }: { listingId: ListingId; origin: string },
  successCallback?: Callback,
  failureCallback?: FailureCallback
): Promise<void> {
  const body = { region: COUNTRY, listingIds: [listingId], origin }
  return send(this, 'stop', body, false, successCallback, failureCallback)
}

const bodyOf = ({ listingId, startDate, endDate, schedules, recurring, origin }: AutoRepostRequest) => ({
  listingIds: [listingId],
  startDate,
  endDate,
  origin,
  ...(recurring === null || recurring === undefined
    ? { schedules: convertSelectedSchedulesToSchedules(schedules) }
    : { recurring })
})

/**
 * Sends a change to an auto-repost. Shows the global loader, which the caller has to hide. With `hidesLoaderOnFailure`,
 * a failure hides the loader.
 */
async function send(
  { stores }: Listings,
  action: 'create' | 'edit' | 'stop',
  body: object,
  hidesLoaderOnFailure: boolean,
  successCallback: Callback = NOOP,
  failureCallback: FailureCallback = NOOP
): Promise<void> {
  const { appState, auth } = stores
  const agentId = auth.data?.user.agentId
  runInAction(() => {
    appState.isLoading = true
  })
  await runRequest({
    send: async () => {
      const response = await NetworkService.post<{ status?: number } | null>(
        `/${COUNTRY}/autoRepost/${action}`,
        { data: { ...body, agentId } },
        { headers: { 'x-logger-edited-by': String(agentId) } },
        autoRepostUrl()
      )
      if (typeof response?.status !== 'number') throw new UnreadableResponse()
      return response
    },
    writeFailure: () => {
      if (hidesLoaderOnFailure) appState.isLoading = false
    },
    onSuccess: ({ status }) => (status === 0 ? successCallback() : failureCallback()),
    onFailure: error => failureCallback(error)
  })
}
