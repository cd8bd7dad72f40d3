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
import { listingPath } from './listingPath'
import type { ListingRecord } from './records'

const missingRecordError = new Error('There is no record of this listing')

async function fetchListingRecord(service: ListingPerformanceInsightsService, listingId: number | string) {
  const record = await NetworkService.get<ListingRecord | null>(
    listingPath(listingId, service.agentId),
    null,
    null,
    listingBrasmereApi(service.appStateStore.locale)
  )
  if (!record?.price) throw missingRecordError
  return record
}

/** Loads the open listing. Resolves to the error, if there is one. */
export async function fetchSelectedListing(
  this: ListingPerformanceInsightsService,
  listingId: number | string
): Promise<unknown> {
  const { openingToken } = this
  let failure: unknown
  await runRequest({
    target: [this, 'selectedListingData'],
    send: () => fetchListingRecord(this, listingId),
    write: selectedListingData => {
      if (openingToken === this.openingToken) this.data = { ...this.data, selectedListingData }
    },
    log: 'Error while fetching listing',
    onFailure: error => {
      failure = error
    }
  })
  return failure
}

/** Returns the lowest accepted price, if the error response contains it. */
function minimumPriceOf(error: unknown): string | undefined {
  const response = error instanceof RequestError ? error.response?.data : undefined
  const messages = (response as { errors?: { price?: unknown[] | null } | null } | undefined)?.errors?.price
  return String(messages?.[0] ?? '')
    .replace(/,/g, '')
    .match(/\d+/)?.[0]
}

/** Loads the latest version of the listing, and saves it with the new price. `afterUpdate` runs after a success. */
export async function updatePriceOfSelectedListing(
  this: ListingPerformanceInsightsService,
  editorId: number,
  { id }: { id: number | string },
  price: number,
  afterUpdate?: () => Promise<unknown>
): Promise<void> {
  if (this.status.loading) return
  const { openingToken } = this
  /** Shows the result only if the same listing is still open. */
  const updateIfOpen = (write: () => void) => runInAction(() => openingToken === this.openingToken && write())
  // Reset the status first, so that observers also notice if the same error occurs again.
  this.status = { ...initialStatus, loading: true }

  const handleFailure = (error: unknown, fallbackTextId?: TextId) =>
    updateIfOpen(() => {
      this.status = {
        ...initialStatus,
        error: true,
        minValueError: minimumPriceOf(error) ?? fallbackTextId ?? 'adjustPriceError'
      }
      this.data = {
        ...this.data,
        showConfirmAdjustPriceModal: false,
        showUpdatingState: false,
        showAdjustPriceModal: false
      }
    })
  const refreshListing = () => {
    void this.reloadListing(String(id))
    listingsChanged.next()
  }
  const handleSuccess = async () => {
    refreshListing()
    await afterUpdate?.()
    updateIfOpen(() => {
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
              listingPath(id, this.agentId),
              { data: { ...record, price: { ...record.price, value: price } } },
              { headers: { 'x-logger-edited-by': String(editorId) } },
              listingBrasmereApi(this.appStateStore.locale)
            ),
          isDone: async () => (await fetchListingRecord(this, id)).price.value === price
        }),
      log: 'Error while updating the price of a listing',
      onSuccess: handleSuccess,
      onFailure: error => {
        handleFailure(error, isDefinitiveFailure(error) ? undefined : changeErrorText(error))
        if (!isDefinitiveFailure(error)) refreshListing()
      }
    })

  await runRequest({
    send: () => fetchListingRecord(this, id),
    log: 'Error while fetching listing',
    onSuccess: send,
    onFailure: handleFailure
  })
}
