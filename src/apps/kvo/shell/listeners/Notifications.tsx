import { useEffectEvent } from '@platform/react/useEffectEvent'
import { messaging } from '@platform/vendors/messaging'
import { useEffect } from 'react'
import { COUNTRY } from '../../base/constants/build'
import { useSegment } from '../../base/contexts/useSegment'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'
import { useReaction } from './useReaction'

const aliasLabel = `${COUNTRY}_anonymous_id`.toLowerCase()

/** Requests permission for push notifications, and registers the agent's ID with the messaging service. */
export function Notifications() {
  const { appState, auth } = useStore()
  const { client } = useSegment()

  useEffect(() => {
    if (appState.hasRequestNotificationPermission) return
    messaging.requestPushPermission().then(
      isRequested => change(appState, { hasRequestNotificationPermission: isRequested }),
      () => undefined
    )
  }, [appState])

  const identifyAgent = useEffectEvent((umstid = auth.data?.user.umstid) => {
    if (umstid) messaging.changeUser(umstid)
    // Ignore failures: the alias is sent again at the next start.
    messaging.addAlias(client.userInfo.get().anonymousId, aliasLabel).catch(() => undefined)
  })
  useReaction(
    () => auth.data?.user.umstid,
    umstid => identifyAgent(umstid)
  )
  useEffect(() => client.userInfo.observe(() => identifyAgent()), [client])
  return null
}
