import { useApolloClient } from '@apollo/client/react'
import { useAppStateUtils } from '@platform/app/useAppStateUtils'
import { useWhenOnline } from '@platform/network/useWhenOnline'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useCallback, useMemo, useState } from 'react'
import type { AppData } from '../../stores/studio/useStudio'
import { fetchLists } from './fetchLists'

/**
 * Returns the reference lists loaded at startup. If they are missing, tries again when the agent returns to the app or
 * the phone is back online.
 */
export function useLists(initialData?: AppData) {
  const client = useApolloClient()
  const [appData, setAppData] = useState(initialData)
  const readLists = useCallback(async () => {
    const lists = await fetchLists(client)
    setAppData(lists)
    return lists
  }, [client])
  const retryIfMissing = useEffectEvent(() => {
    if (!appData) readLists().catch(() => undefined)
  })
  useWhenOnline(retryIfMissing)
  useAppStateUtils(retryIfMissing)
  return useMemo(() => ({ appData, readLists }), [appData, readLists])
}
