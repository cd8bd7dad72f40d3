import { listingsChanged } from '@core/host-bridge/hostBridge'
import { isDefinitiveFailure } from '@core/network/isDefinitiveFailure'
import { sendChangeOrThrow } from '@core/network/sendChangeOrThrow'
import { runInAction } from 'mobx'
import { listingBrasmereApi } from '../../base/addresses/serviceUrls'
import { NetworkService } from '../../base/network/NetworkService'
import { RequestError } from '../../base/network/RequestError'
import { runRequest } from '../../base/network/runRequest'
import type { TextId } from '../../base/texts/Texts'
import { changeErrorText } from '../../stores/changeErrorText'
import { initialStatus } from './constants'
import type { ListingPerformanceInsightsService } from './ListingPerformanceInsightsService'
import { listingAddress } from './listingAddress'
import type { ListingRecord } from './records'

const noRecord = new Error('There is no record of this listing')

async function readRecord(service: ListingPerformanceInsightsService, listingId: number | string) {
  const record = await NetworkService.get<ListingRecord | null>(
    listingAddress(listingId, service.agentId),
    null,
    null,
    listingBrasmereApi(service.appStateStore.locale)
  )
  if (!record?.price) throw noRecord
  return record
}

/** Loads the open listing. Resolves to the error, if there is one. */
export async function fetchSelectedListing(
  this: ListingPerformanceInsightsService,
  listingId: number | string
): Promise<unknown> {
  const { opening } = this
  let failure: unknown
  await runRequest({
    place: [this, 'selectedListingData'],
    send: () => readRecord(this, listingId),
    write: selectedListingData => {
      if (opening === this.opening) this.data = { ...this.data, selectedListingData }
    },
    log: 'Error while fetching listing',
    onFailure: error => {
      failure = error
    }
  })
  return failure
}

/** Returns the lowest accepted price, if the error response contains it. */
function minimumOf(error: unknown): string | undefined {
  const answer = error instanceof RequestError ? error.response?.data : undefined
  const messages = (answer as { errors?: { price?: unknown[] | null } | null } | undefined)?.errors?.price
  return String(messages?.[0] ?? '')
    .replace(/,/g, '')
    .match(/\d+/)?.[0]
}

/** Loads the listing's latest record, and sends it back with the new price. `follow` runs after a success. */
export async function updatePriceOfSelectedListing(
  this: ListingPerformanceInsightsService,
  editorId: number,
  { id }: { id: number | string },
  price: number,
  follow?: () => Promise<unknown>
): Promise<void> {
  if (this.status.loading) return
  const { opening } = this
  /** Shows the result only if the same listing is still open. */
  const tell = (write: () => void) => runInAction(() => opening === this.opening && write())
  // Reset the status, so that the same error counts as a change again.
  this.status = { ...initialStatus, loading: true }

  const fail = (error: unknown, fault?: TextId) =>
    tell(() => {
      this.status = { ...initialStatus, error: true, minValueError: minimumOf(error) ?? fault ?? 'adjustPriceError' }
      this.data = {
        ...this.data,
        showConfirmAdjustPriceModal: false,
        showUpdatingState: false,
        showAdjustPriceModal: false
      }
    })
  const readAgain = () => {
    void this.reread(String(id))
    listingsChanged.next()
  }
  const succeed = async () => {
    readAgain()
    await follow?.()
    tell(() => {
      this.status = { ...initialStatus, isSuccess: true }
      this.setShowAdjustPriceModal(false)
    })
  }
  const send = (record: ListingRecord) =>
    runRequest({
      send: () =>
        sendChangeOrThrow({
          send: () =>
            NetworkService.put(
              listingAddress(id, this.agentId),
              { data: { ...record, price: { ...record.price, value: price } } },
              { headers: { 'x-logger-edited-by': String(editorId) } },
              listingBrasmereApi(this.appStateStore.locale)
            ),
          isDone: async () => (await readRecord(this, id)).price.value === price
        }),
      log: 'Error while updating the price of a listing',
      onSuccess: succeed,
      onFailure: error => {
        fail(error, isDefinitiveFailure(error) ? undefined : changeErrorText(error))
        if (!isDefinitiveFailure(error)) readAgain()
      }
    })

  await runRequest({
    send: () => readRecord(this, id),
    log: 'Error while fetching listing',
    onSuccess: send,
    onFailure: fail
  })
}
