import { launchScreen } from '@platform/app/launchScreen'
import { registerRootComponent } from 'expo'
import { useEffect } from 'react'
import { Text } from 'react-native'

/** The smallest page with the app's dependencies, as the baseline for the app's first screen. */
function Empty() {
  useEffect(() => launchScreen.hide(), [])
  return <Text>Ready</Text>
}

registerRootComponent(Empty)
