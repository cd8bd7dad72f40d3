import { dayjs } from '@core/dates/dayjs'
import type { Refusal } from '@core/payments/faults'
import { SnackbarDuration } from '../../../base/constants/common'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { CREATE_AUTO_REPOST_DATE_FORMAT, getAutoRepostId } from '../../../base/dates/autoRepost'
import { useTell } from '../../../kit/message/useTell'
import { change } from '../../../stores/change'
import { PAYMENT_FAULT_TEXTS } from '../../../stores/credits/faults'
import { originOf } from '../../../stores/credits/originOf'
import type { PaidAnswer } from '../../../stores/credits/Payments'
import type { Listing } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import type { Plan } from './usePlan'

type Send = (onSuccess: () => void, onFailure: (error?: unknown) => void) => Promise<void>

/** The service has answered, but not with a success. */
const refused = -1

/** Creates, changes and ends the auto-repost of a listing. Only successes call back; failures are told here. */
export function useAutoRepostRequests(listing: Listing, onReread: (listing: Listing) => void) {
  const { appState, listings, payments } = useStore()
  const { formatMessage } = useLocalize()
  const say = useTell()
  const { id, statusCode } = listing
  const origin = () => originOf('autoRepost', listings.isDisplayedListingFromNotification)

  /** What follows does not wait for it: the work is done. */
  const reread = () => void listings.updateListingAfterRepost(id, false, onReread, undefined, false, false, statusCode)

  const fail = ({ code }: Refusal = {}) => {
    change(appState, { isLoading: false })
    const fault = PAYMENT_FAULT_TEXTS[code ?? '']
    say(formatMessage({ id: fault ?? 'common.unexpected_error' }), fault && SnackbarDuration.DurationToRead)
  }

  /** After a lost answer, the listing itself tells whether it now has an auto-repost. */
  const hasAutoRepost = async () => {
    const isRead = await listings.reread(id)
    const held = listings.getListingById(id)
    return isRead && held ? getAutoRepostId(held) !== undefined : undefined
  }

  // Each repost takes its credits when it runs. What starts them is guarded as a payment is.
  const commit = (send: Send, onDone: () => void, isDone?: () => Promise<boolean | undefined>) =>
    payments.payForListings<PaidAnswer>([id], {
      charge: 0,
      send: async () => {
        let answer: PaidAnswer | undefined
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
        onDone()
        reread()
      },
      onFailure: fail
    })

  /** The last day counts until its end, unless the end is to stay as it is. */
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

  const create = (plan: Plan, onDone: () => void) =>
    commit((succeed, refuse) => listings.createAutoRepost(requestOf(plan), succeed, refuse), onDone, hasAutoRepost)

  const edit = (plan: Plan, onDone: () => void, isEndKept = false) => {
    const autoRepostId = getAutoRepostId(listing)
    const request = { ...requestOf(plan, isEndKept), autoRepostId: Number(autoRepostId) }
    return commit((succeed, refuse) => listings.editAutoRepost(request, succeed, refuse), onDone)
  }

  const stop = async (onDone: () => void) => {
    const done = () => {
      onDone()
      reread()
    }
    await listings.stopAutoRepost({ listingId: id, origin: origin() }, done, async () => {
      // It may have been stopped although the answer was lost.
      if ((await hasAutoRepost()) !== false) return fail()
      change(appState, { isLoading: false })
      done()
    })
  }
  return { create, edit, stop, say }
}
