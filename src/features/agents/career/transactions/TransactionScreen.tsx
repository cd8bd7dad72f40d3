import { EditScreenWrapper } from '../../frame/EditScreenWrapper'
import { Screen } from '../../navigation/Screen'
import { useScreenParams } from '../../navigation/useAgentsNavigation'
import { TransactionLocations } from './TransactionLocations'

export function TransactionScreen() {
  const { label } = useScreenParams(Screen.Transactions)
  return (
    <EditScreenWrapper header={{ title: label }}>
      <TransactionLocations label={label} />
    </EditScreenWrapper>
  )
}
