import { registerRootComponent } from 'expo'
import { Text } from 'react-native'

// The least that a page of these versions can be: what the app's first screen is measured against.
registerRootComponent(() => <Text>Ready</Text>)
