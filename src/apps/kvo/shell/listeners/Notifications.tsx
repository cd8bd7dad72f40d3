import { messaging } from '@platform/messaging'
import { useEffectEvent } from '@platform/useEffectEvent'
import { useEffect } from 'react'
import { COUNTRY } from '../../base/constants/build'
import { useSegment } from '../../base/contexts/useSegment'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'
import { useReaction } from './useReaction'

const aliasLabel = `${COUNTRY}_anonymous_id`.toLowerCase()

/** Tells the messaging service which agent uses this phone. */
export function Notifications() {
  const { appState, auth } = useStore()
  const { client } = useSegment()

  useEffect(() => {
    if (appState.hasRequestNotificationPermission) return
    messaging.requestPushPermission().then(
      isAsked => change(appState, { hasRequestNotificationPermission: isAsked }),
      () => undefined
    )
  }, [appState])

  const introduce = useEffectEvent((umstid = auth.data?.user.umstid) => {
    if (umstid) messaging.changeUser(umstid)
    // Ignore failures: the alias is sent again at the next start.
    messaging.addAlias(client.userInfo.get().anonymousId, aliasLabel).catch(() => undefined)
  })
  useReaction(
    () => auth.data?.user.umstid,
    umstid => introduce(umstid)
  )
  useEffect(() => client.userInfo.observe(() => introduce()), [client])
  return null
}
