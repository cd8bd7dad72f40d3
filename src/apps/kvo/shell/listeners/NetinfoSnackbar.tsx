import { networkState } from '@platform/network/networkState'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { useLocalize } from '../../base/contexts/useLocalize'
import { Snackbar } from '../../kit/Snackbar'
import { change } from '../../stores/change'
import { useStore } from '../../stores/StoreProvider'

interface NetinfoSnackbarProps {
  /** Time until the snackbar hides, in ms. By default, only the agent can hide it. */
  timeout?: number
}

/** Shows that the phone is offline, and lets the agent retry failed requests. */
export const NetinfoSnackbar = observer(({ timeout }: NetinfoSnackbarProps) => {
  const { netinfo } = useStore()
  const { formatMessage } = useLocalize()

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const stop = networkState.observe(({ isConnected }) => {
      if (isConnected !== false) return
      netinfo.showSnackbar()
      clearTimeout(timer)
      if (timeout !== undefined) timer = setTimeout(() => change(netinfo, { isSnackbarVisible: false }), timeout)
    })
    return () => {
      stop()
      clearTimeout(timer)
    }
  }, [netinfo, timeout])

  if (!netinfo.isSnackbarVisible) return null
  return (
    <Snackbar
      id="netinfo-snackbar"
      visible
      isNotice
      message={formatMessage({ id: 'login.network_unavailable' })}
      actionText={netinfo.isRefreshCTAVisible ? formatMessage({ id: 'common.refresh' }) : ''}
      onActionPress={netinfo.retry}
    />
  )
})
