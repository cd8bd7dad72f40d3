import { type ReactNode, useCallback, useEffect, useState } from 'react'
import { logFailure } from '../../../base/logging/logFailure'
import { RequestError } from '../../../base/network/RequestError'
import { useStore } from '../../../stores/StoreProvider'
import { fetchListingDetails } from '../requests/operations'
import { AppActions, ListingActions } from '../store/actions'
import { useLcv3Store } from '../store/useLcv3Store'
import { CustomLoader } from './CustomLoader'
import { NoActiveListing } from './NoActiveListing'
import { NoData } from './NoData'

interface DataManagementProps {
  /** Without an ID, the agent creates a new listing. */
  listingId?: number | string
  children?: ReactNode
}

/** Whether the error means that this agent has no such listing. */
const isMissing = (error: unknown) =>
  error instanceof RequestError && [403, 404, 410].includes(error.response?.status ?? 0)

/** Loads the reference data, the validation rules and, if there is an ID, the listing. */
export function DataManagement({ listingId, children }: DataManagementProps) {
  const { lcv3ReferenceAndValidationData } = useStore()
  const store = useLcv3Store()
  const [outcome, setOutcome] = useState<'loaded' | 'missing' | 'failed'>()

  const load = useCallback(async () => {
    setOutcome(undefined)
    store.appDispatch({ type: AppActions.UpdateLoadingMessageId, payload: 'loader.loading' })
    try {
      const isReady = await lcv3ReferenceAndValidationData.load()
      if (isReady && listingId) {
        await fetchListingDetails(Number(listingId), store)
        store.listingDispatch({ type: ListingActions.UpdateEditListing, payload: true })
      }
      setOutcome(isReady ? 'loaded' : 'failed')
    } catch (error) {
      logFailure('Error while fetching a listing', error)
      setOutcome(isMissing(error) ? 'missing' : 'failed')
    }
    store.appDispatch({ type: AppActions.UpdateLoadingMessageId, payload: '' })
  }, [listingId, lcv3ReferenceAndValidationData, store])
  useEffect(() => void load(), [load])

  if (outcome === 'missing') return <NoActiveListing />
  if (outcome === 'failed') return <NoData isNew={!listingId} onRetry={() => void load()} />
  return outcome ? children : <CustomLoader />
}
