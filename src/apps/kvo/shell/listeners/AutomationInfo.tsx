import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Text } from '../../kit/text/Text'
import { useStore } from '../../stores/StoreProvider'

/** Shows interface tests, and nobody else, how many ad credits the agent has. */
export const AutomationInfo = observer(() => {
  const store = useStore()
  return (
    <View testID="automation-info-container" aria-hidden style={{ position: 'absolute', opacity: 0.01 }}>
      <Text id="automation-info-balance-data">{store.balanceCredit.data}</Text>
    </View>
  )
})
