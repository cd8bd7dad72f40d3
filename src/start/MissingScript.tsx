import { ConnectionError } from '@core/network/errors'
import { failureReason } from '@core/result-screens/failureReason'
import { failureText } from '@core/result-screens/failureText'
import { Messages } from '@core/result-screens/Messages'
import { launchScreen } from '@platform/launchScreen'
import { scriptUpdates } from '@platform/scriptUpdates'
import { Button } from '@vimble/packages/core/Button'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

/**
 * Covers the place of something whose script is nowhere to be found: a newer release has
 * other scripts, so the app is loaded anew. Small enough for the place of a chart.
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
