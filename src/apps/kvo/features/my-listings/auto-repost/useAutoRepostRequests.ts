import { dayjs } from '@core/dates/dayjs'
import type { Refusal } from '@core/payments/faults'
import { SnackbarDuration } from '../../../base/constants/common'
import { useLocalize } from '../../../base/contexts/useLocalize'
import {
  CREATE_AUTO_REPOST_DATE_FORMAT,
  convertSelectedSchedulesToSchedules,
  getAutoRepostId
} from '../../../base/dates/autoRepost'
import { useShowSnackbar } from '../../../kit/message/useShowSnackbar'
import { change } from '../../../stores/change'
import { PAYMENT_FAULT_TEXTS, PaymentFault } from '../../../stores/credits/faults'
import { originOf } from '../../../stores/credits/originOf'
import { type PaidResponse, refusalOfListing } from '../../../stores/credits/Payments'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { type GivenPlan, type Plan, runningPlan } from './usePlan'

type Send = (onSuccess: () => void, onFailure: (error?: unknown) => void) => Promise<void>

/** Status for any response that isn't a success. */
const refused = -1

/** Returns the editable parts of a running plan as a text, for comparisons. */
function changeableOf({ schedules = {}, endDate, recurring }: GivenPlan): string {
  const times = convertSelectedSchedulesToSchedules(schedules).flatMap(({ days, times: own }) =>
    own.map(time => `${days} ${time}`)
  )
  return [dayjs(endDate).format('YYYY-MM-DD'), ...(recurring ? [recurring] : times.sort())].join()
}

/** Creates, changes and stops a listing's auto-repost. Only successes call back, failures are shown here. */
export function useAutoRepostRequests(listing: Listing, onReread: (listing: Listing) => void) {
  const { appState, listings, payments } = useStore()
  const { formatMessage } = useLocalize()
  const say = useShowSnackbar()
  const { id, statusCode } = listing
  const origin = () => originOf('autoRepost', listings.isDisplayedListingFromNotification)

  const uncover = () => change(appState, { isLoading: false })

  /** Reloads the listing in the background, because the work is already done. */
  const reread = () =>
    void listings.updateListingAfterRepost(id, { onSuccess: onReread, isLoaderHidden: true, statusCode })

  const fail = ({ code }: Refusal = {}) => {
    uncover()
    const fault = PAYMENT_FAULT_TEXTS[code ?? '']
    say(formatMessage({ id: fault ?? 'common.unexpected_error' }), fault && SnackbarDuration.DurationToRead)
  }

  /** Checks on the listing whether a change has arrived after a lost response. */
  const find = (isDone: (held: Listing) => boolean) => async () => {
    const isRead = await listings.reread(id)
    const held = listings.getListingById(id)
    return isRead && held ? isDone(held) : undefined
  }
  const isRunning = (held: Listing) => getAutoRepostId(held) !== undefined

  /** Sends a change. With an `order`, it starts a new auto-repost, unless another one is already running. */
  const commit = (
    send: Send,
    onDone: () => void,
    isDone: () => Promise<boolean | undefined>,
    order?: string,
    onRunning?: (held: Listing) => void
  ) => {
    const work = {
      send: async () => {
        let answer: PaidResponse | undefined
        let failure: unknown
        await send(
          () => {
            answer = { status: 0 }
          },
          error => {
            failure = error
            answer = { status: refused }
          }
        )
        if (failure || !answer) throw failure ?? new Error('The agent has left')
        return answer
      },
      isDone,
      onSuccess: () => {
        uncover()
        onDone()
        reread()
      },
      onFailure: (refusal: Refusal) => {
        fail(refusal)
        const held = refusal.code === PaymentFault.DoneEarlier ? listings.getListingById(id) : undefined
        if (held) onRunning?.(held)
      }
    }
    // Reposts are charged when they run. Starting them is protected against duplicates like a payment.
    if (order) return payments.payForListings([id], { product: 'auto-repost', charge: 0, order, ...work })
    return payments.once({ subjects: [`auto-repost of listing ${id}`], refusalOf: refusalOfListing, ...work })
  }

  /** Includes the whole last day, unless the end should stay as it is. */
  const requestOf = ({ schedules, duration, recurring }: Plan, isEndKept = false) => {
    const format = (date: Date | undefined) => dayjs(date).format(CREATE_AUTO_REPOST_DATE_FORMAT)
    return {
      listingId: id,
      startDate: format(duration?.start),
      endDate: format(isEndKept ? duration?.end : dayjs(duration?.end).endOf('day').toDate()),
      schedules,
      recurring,
      origin: origin()
    }
  }

  const create = (plan: Plan, onDone: () => void, onRunning?: (held: Listing) => void) =>
    commit(
      (succeed, refuse) => listings.createAutoRepost(requestOf(plan), succeed, refuse),
      onDone,
      find(isRunning),
      `${dayjs(plan.duration?.start).format('YYYY-MM-DD')} ${changeableOf({ ...plan, endDate: plan.duration?.end })}`,
      onRunning
    )

  const edit = (plan: Plan, onDone: () => void, isEndKept = false) => {
    const autoRepostId = getAutoRepostId(listing)
    const request = { ...requestOf(plan, isEndKept), autoRepostId: Number(autoRepostId) }
    const wanted = changeableOf({ ...plan, endDate: plan.duration?.end })
    const isChanged = (held: Listing) => isRunning(held) && changeableOf(runningPlan(held)) === wanted
    return commit((succeed, refuse) => listings.editAutoRepost(request, succeed, refuse), onDone, find(isChanged))
  }

  const stop = (onDone: () => void) => {
    const request = { listingId: id, origin: origin() }
    const isStopped = (held: Listing) => !isRunning(held)
    return commit((succeed, refuse) => listings.stopAutoRepost(request, succeed, refuse), onDone, find(isStopped))
  }
  return { create, edit, stop, say }
}
