import { ConnectionError } from '@core/network/errors'
import { failureReason } from '@core/result-screens/failureReason'
import { failureText } from '@core/result-screens/failureText'
import { Messages } from '@core/result-screens/Messages'
import { launchScreen } from '@platform/app/launchScreen'
import { scriptUpdates } from '@platform/app/scriptUpdates'
import { Button } from '@vimble/packages/core/Button'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

/**
 * Shown in place of a component whose script can't be loaded, usually because a new release has replaced the script.
 * The button reloads the app. Small enough to fit in place of a chart.
 */
export function MissingScript() {
  const [exception, setException] = useState<unknown>()
  useEffect(() => launchScreen.hide(), [])
  const reload = () => {
    if (scriptUpdates.canReload) void scriptUpdates.reload()
    else setException(new ConnectionError())
  }
  return (
    <View style={styles.place}>
      <Messages reason={failureReason(exception)} />
      <Button onPress={reload}>
        <Button.Text>{failureText('retry')}</Button.Text>
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({
  place: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    backgroundColor: '#FFFFFF'
  }
})
