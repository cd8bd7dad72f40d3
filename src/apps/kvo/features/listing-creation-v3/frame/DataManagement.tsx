import { useRoute } from '@react-navigation/native'
import { type ReactNode, useEffect, useState } from 'react'
import type { LCV3_SCREEN } from '../../../base/constants/screenNames'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { useStore } from '../../../stores/StoreProvider'
import { fetchListingDetails } from '../requests/operations'
import { AppActions, ListingActions } from '../store/actions'
import { useLcv3Store } from '../store/useLcv3Store'
import { CustomLoader } from './CustomLoader'
import { NoActiveListing } from './NoActiveListing'

/** Reads the choices and the rules, and the listing that the route names. */
export function DataManagement({ children }: { children?: ReactNode }) {
  const { listingId } = useRoute<ScreenRoute<typeof LCV3_SCREEN>>().params ?? {}
  const { lcv3ReferenceAndValidationData } = useStore()
  const store = useLcv3Store()
  const [outcome, setOutcome] = useState<'loaded' | 'failed'>()

  useEffect(() => {
    const load = async () => {
      store.appDispatch({ type: AppActions.UpdateLoadingMessageId, payload: 'loader.loading' })
      try {
        if (!(await lcv3ReferenceAndValidationData.load())) throw new Error('The rules of listings are missing')
        if (listingId) {
          await fetchListingDetails(Number(listingId), store)
          store.listingDispatch({ type: ListingActions.UpdateEditListing, payload: true })
        }
        setOutcome('loaded')
      } catch {
        setOutcome('failed')
      }
      store.appDispatch({ type: AppActions.UpdateLoadingMessageId, payload: '' })
    }
    void load()
  }, [listingId, lcv3ReferenceAndValidationData, store])

  if (outcome === 'failed') return <NoActiveListing />
  return outcome ? children : <CustomLoader />
}
