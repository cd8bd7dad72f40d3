import { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import { type ReactNode, useEffect, useState } from 'react'
import { Module } from '../../../base/constants/listingModules'
import { AppActions } from '../store/actions'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { ModuleName } from '../store/states'
import { useLcv3Store } from '../store/useLcv3Store'
import { CustomLoader } from './CustomLoader'
import { validateListing } from './validation'

interface RouteManagementProps {
  listingId?: number | string
  listingStatus?: ListingStatus
  children?: ReactNode
}

/** Validates an existing listing, and opens the first module with errors. */
export function RouteManagement({ listingId, listingStatus, children }: RouteManagementProps) {
  const store = useLcv3Store()
  const [isReady, setReady] = useState(false)

  useEffect(() => {
    const open = async () => {
      store.appDispatch({ type: AppActions.UpdateLoadingMessageId, payload: 'loader.loading' })
      const first = listingId ? await findFirstModule(store, listingStatus).catch(() => undefined) : Module.ListingType
      const moduleIndex = store.app.modules.findIndex(({ name }) => name === first)
      store.appDispatch({ type: AppActions.UpdateActiveModule, payload: { moduleIndex, skip: true } })
      setReady(true)
      store.appDispatch({ type: AppActions.UpdateLoadingMessageId, payload: '' })
    }
    void open()
  }, [listingId, listingStatus, store])

  return isReady ? children : <CustomLoader />
}

async function findFirstModule(store: Lcv3Store, status: ListingStatus | undefined): Promise<ModuleName> {
  const errors = await validateListing({ startIndex: 0, allowDisabledModules: true, store, timeout: 5000 })
  const errorModules = Object.keys(errors) as ModuleName[]
  store.appDispatch({ type: AppActions.UpdateModulesStatus, payload: { errorModules } })
  return errorModules[0] ?? (status === ListingStatus.Draft ? Module.Gallery : Module.UnitDetails)
}
