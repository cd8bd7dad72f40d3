import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Text } from '../../kit/text/Text'
import { useStore } from '../../stores/StoreProvider'

/** Shows the agent's ad credits to UI tests only. */
export const AutomationInfo = observer(() => {
  const store = useStore()
  return (
    <View testID="automation-info-container" aria-hidden style={{ position: 'absolute', opacity: 0.01 }}>
      <Text id="automation-info-balance-data">{store.balanceCredit.data}</Text>
    </View>
  )
})
