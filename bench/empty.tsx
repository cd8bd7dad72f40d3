import { launchScreen } from '@platform/launchScreen'
import { registerRootComponent } from 'expo'
import { useEffect } from 'react'
import { Text } from 'react-native'

/** The least that a page of these versions can be: what the app's first screen is measured against. */
function Empty() {
  useEffect(() => launchScreen.hide(), [])
  return <Text>Ready</Text>
}

registerRootComponent(Empty)
