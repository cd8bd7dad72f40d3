import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Text } from '../../kit/text/Text'
import type { AppStore } from '../../stores/AppStore'
import { useStore } from '../../stores/StoreProvider'

interface WithCredit {
  balanceCredit?: { data?: number | string }
}

/** Shows interface tests, and nobody else, how many ad credits the agent has. */
export const AutomationInfo = observer(() => {
  const { balanceCredit } = useStore() as AppStore & WithCredit
  return (
    <View testID="automation-info-container" aria-hidden style={{ position: 'absolute', opacity: 0.01 }}>
      <Text id="automation-info-balance-data">{balanceCredit?.data}</Text>
    </View>
  )
})
