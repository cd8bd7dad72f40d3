import { reaction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { Animated, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useAlertDialog } from '../base/contexts/useAlertDialog'
import { useLocalize } from '../base/contexts/useLocalize'
import { useFadeIn } from '../base/hooks/useFadeIn'
import { useStore } from '../stores/StoreProvider'
import { Loader } from './Loader'
import { useTheme } from './theme'

export const CLOSE_ICON_TIMEOUT_MS = 20000

/** Covers the app while it is loading. After 20 seconds, a dialog lets the agent stop waiting. */
export const GlobalLoader = observer(() => {
  const { appState } = useStore()
  useCancelDialog()
  return appState.isLoading ? <Cover /> : null
})

function Cover() {
  const { globalLoader } = useTheme()
  const { top } = useSafeAreaInsets()
  return (
    <Animated.View style={[globalLoader.container, { opacity: useFadeIn(true) }]}>
      <View style={[globalLoader.background, { top }]} />
      <View style={globalLoader.content}>
        <Loader id="global-loader" size="large" color="white" />
      </View>
    </Animated.View>
  )
}

function useCancelDialog() {
  const { appState } = useStore()
  const { formatMessage } = useLocalize()
  const dialog = useAlertDialog()
  const isDialogOpen = useRef(false)

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const showDialog = () => {
      isDialogOpen.current = true
      const stopWaiting = () => {
        // Pressing the button has already closed the dialog.
        isDialogOpen.current = false
        appState.isLoading = false
      }
      dialog.show({
        title: formatMessage({ id: 'global_loader.close_alert_title' }),
        buttons: [{ text: formatMessage({ id: 'common.ok' }), onPress: stopWaiting }]
      })
    }
    // Use a reaction, because it runs synchronously. An effect could run after the next dialog has opened, and close
    // that dialog instead of the loader's.
    const stop = reaction(
      () => appState.isLoading,
      isLoading => {
        clearTimeout(timer)
        if (isLoading) timer = setTimeout(showDialog, CLOSE_ICON_TIMEOUT_MS)
        else if (isDialogOpen.current) {
          isDialogOpen.current = false
          dialog.close({})
        }
      },
      { fireImmediately: true }
    )
    return () => {
      stop()
      clearTimeout(timer)
    }
  }, [appState, dialog, formatMessage])
}
