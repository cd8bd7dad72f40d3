import { QuarloNavigator } from '@feature/quarlo/QuarloNavigator'
import { useRoute } from '@react-navigation/native'
import type { ScreenRoute } from '../../base/navigation/Routes'
import type { QUARLO_NATIVE } from '../../base/navigation/screenNames'
import { useUser } from '../../stores/user/useUser'

/** Opens Quarlo, which shows past property transactions, as the signed-in agent. */
export function SboQuarloNavigator() {
  const { user } = useUser()
  return <QuarloNavigator agentId={String(user?.id ?? '')} route={useRoute<ScreenRoute<typeof QUARLO_NATIVE>>()} />
}
