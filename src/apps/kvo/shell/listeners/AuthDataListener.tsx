import { tokenRequests } from '@platform/network/tokenRequests'
import { reaction } from 'mobx'
import { useEffect } from 'react'
import { useStore } from '../../stores/StoreProvider'

/** Passes the access token to the native code on request. */
export function AuthDataListener() {
  const store = useStore()
  useEffect(() => {
    let stop = () => {}
    const end = reaction(
      () => store.info.access_token ?? '',
      token => {
        stop()
        stop = tokenRequests.respondWith(token)
      },
      { fireImmediately: true }
    )
    return () => {
      end()
      stop()
    }
  }, [store])
  return null
}
