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
import { PAYMENT_ERROR_TEXTS, PaymentErrorCode } from '../../../stores/credits/faults'
import { originOf } from '../../../stores/credits/originOf'
import { type PaidResponse, refusalOfListing } from '../../../stores/credits/Payments'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import { type Plan, type PlanParams, runningPlan } from './usePlan'

type Send = (onSuccess: () => void, onFailure: (error?: unknown) => void) => Promise<void>

/** Status for any response that isn't a success. */
const rejectedStatus = -1

/** Serializes the editable parts of a plan, to compare them with those of another plan. */
function comparisonKeyOf({ schedules = {}, endDate, recurring }: PlanParams): string {
  const times = convertSelectedSchedulesToSchedules(schedules).flatMap(({ days, times: scheduleTimes }) =>
    scheduleTimes.map(time => `${days} ${time}`)
  )
  return [dayjs(endDate).format('YYYY-MM-DD'), ...(recurring ? [recurring] : times.sort())].join()
}

/** Creates, changes and stops a listing's auto-repost. Callbacks only run after a success. Failures open a snackbar. */
export function useAutoRepostRequests(listing: Listing, onReload: (listing: Listing) => void) {
  const { appState, listings, payments } = useStore()
  const { formatMessage } = useLocalize()
  const showSnackbar = useShowSnackbar()
  const { id, statusCode } = listing
  const origin = () => originOf('autoRepost', listings.isDisplayedListingFromNotification)

  const hideLoader = () => change(appState, { isLoading: false })

  /** Reloads the listing without a loading indicator, because the change itself has already been saved. */
  const reloadListing = () =>
    void listings.updateListingAfterRepost(id, { onSuccess: onReload, isLoaderHidden: true, statusCode })

  const handleFailure = ({ code }: Refusal = {}) => {
    hideLoader()
    const errorTextId = PAYMENT_ERROR_TEXTS[code ?? '']
    showSnackbar(
      formatMessage({ id: errorTextId ?? 'common.unexpected_error' }),
      errorTextId && SnackbarDuration.DurationToRead
    )
  }

  /** Returns a function that reloads the listing after a lost response, to check whether the change was made. */
  const checkListing = (isDone: (reloaded: Listing) => boolean) => async () => {
    const isReloaded = await listings.reloadListing(id)
    const reloaded = listings.getListingById(id)
    return isReloaded && reloaded ? isDone(reloaded) : undefined
  }
  const isRunning = (reloaded: Listing) => getAutoRepostId(reloaded) !== undefined

  /**
   * Creates, changes or stops an auto-repost. Pass `order` only to create one, which fails if one is already running.
   */
  const submit = (
    send: Send,
    onDone: () => void,
    isDone: () => Promise<boolean | undefined>,
    order?: string,
    onRunning?: (reloaded: Listing) => void
  ) => {
    const requestOptions = {
      send: async () => {
        let response: PaidResponse | undefined
        let failure: unknown
        await send(
          () => {
            response = { status: 0 }
          },
          error => {
            failure = error
            response = { status: rejectedStatus }
          }
        )
        if (failure || !response) throw failure ?? new Error('The agent has signed out')
        return response
      },
      isDone,
      onSuccess: () => {
        hideLoader()
        onDone()
        reloadListing()
      },
      onFailure: (refusal: Refusal) => {
        handleFailure(refusal)
        const reloaded = refusal.code === PaymentErrorCode.DoneEarlier ? listings.getListingById(id) : undefined
        if (reloaded) onRunning?.(reloaded)
      }
    }
    // Starting an auto-repost costs nothing yet, but needs the same protection against duplicates as a payment.
    if (order) return payments.payForListings([id], { product: 'auto-repost', charge: 0, order, ...requestOptions })
    return payments.once({ subjects: [`auto-repost of listing ${id}`], refusalOf: refusalOfListing, ...requestOptions })
  }

  /** Converts a plan to a request body. The plan runs until the end of its last day, unless `keepsEndTime` is set. */
  const requestOf = ({ schedules, duration, recurring }: Plan, keepsEndTime = false) => {
    const format = (date: Date | undefined) => dayjs(date).format(CREATE_AUTO_REPOST_DATE_FORMAT)
    return {
      listingId: id,
      startDate: format(duration?.start),
      endDate: format(keepsEndTime ? duration?.end : dayjs(duration?.end).endOf('day').toDate()),
      schedules,
      recurring,
      origin: origin()
    }
  }

  const create = (plan: Plan, onDone: () => void, onRunning?: (reloaded: Listing) => void) =>
    submit(
      (onSuccess, onFailure) => listings.createAutoRepost(requestOf(plan), onSuccess, onFailure),
      onDone,
      checkListing(isRunning),
      `${dayjs(plan.duration?.start).format('YYYY-MM-DD')} ${comparisonKeyOf({ ...plan, endDate: plan.duration?.end })}`,
      onRunning
    )

  const edit = (plan: Plan, onDone: () => void, keepsEndTime = false) => {
    const autoRepostId = getAutoRepostId(listing)
    const request = { ...requestOf(plan, keepsEndTime), autoRepostId: Number(autoRepostId) }
    const requested = comparisonKeyOf({ ...plan, endDate: plan.duration?.end })
    const isChanged = (reloaded: Listing) => isRunning(reloaded) && comparisonKeyOf(runningPlan(reloaded)) === requested
    return submit(
      (onSuccess, onFailure) => listings.editAutoRepost(request, onSuccess, onFailure),
      onDone,
      checkListing(isChanged)
    )
  }

  const stop = (onDone: () => void) => {
    const request = { listingId: id, origin: origin() }
    const isStopped = (reloaded: Listing) => !isRunning(reloaded)
    return submit(
      (onSuccess, onFailure) => listings.stopAutoRepost(request, onSuccess, onFailure),
      onDone,
      checkListing(isStopped)
    )
  }
  return { create, edit, stop, showSnackbar }
}
