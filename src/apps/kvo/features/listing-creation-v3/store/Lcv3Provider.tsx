import { reaction } from 'mobx'
import { type ReactNode, useEffect, useInsertionEffect, useRef, useState } from 'react'
import { useGlobalAlertVimble } from '../../../base/contexts/useGlobalAlertVimble'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useAnalytics } from '../../../base/hooks/useAnalytics'
import type { AppStore } from '../../../stores/AppStore'
import { useStore } from '../../../stores/StoreProvider'
import { createLcv3Store } from './Lcv3Store'
import { Lcv3Context } from './useLcv3Store'

/** The data from the app's stores that the flow depends on. */
const selectAppData = ({ auth, profile, features, lcv3ReferenceAndValidationData: referenceStore }: AppStore) => ({
  referenceData: referenceStore.referenceData,
  validationsData: referenceStore.validationsData,
  profile: profile.profileData,
  features: features.data,
  agentId: auth.data?.user.agentId ?? '',
  userId: auth.data?.user.userId ?? auth.data?.user.agentId ?? ''
})

/** Provides the store for one editing session, which ends when this component unmounts. */
export function Lcv3Provider({ children }: { children?: ReactNode }) {
  const appStore = useStore()
  const { formatMessage, locale } = useLocalize()
  const globalAlert = useGlobalAlertVimble()
  const { adproductAnalytics: analytics } = useAnalytics()
  const provided = { formatMessage, locale, globalAlert, analytics }
  const newest = useRef(provided)
  useInsertionEffect(() => {
    newest.current = provided
  })

  const [store] = useState(() =>
    createLcv3Store(() => {
      const { features, agentId, userId, ...data } = selectAppData(appStore)
      const { analytics, ...contexts } = newest.current
      return { ...data, analytics, globals: { ...contexts, features, agentId, userId } }
    })
  )
  useEffect(() => reaction(() => selectAppData(appStore), store.notify, { fireImmediately: true }), [appStore, store])

  return <Lcv3Context.Provider value={store}>{children}</Lcv3Context.Provider>
}
