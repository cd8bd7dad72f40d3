import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native'
import type { NativeStackNavigationProp } from '@react-navigation/native-stack'
import type { AgentsRoutes } from './AgentsRoutes'

export const useAgentsNavigation = () => useNavigation<NativeStackNavigationProp<AgentsRoutes>>()

/** Returns the parameters with which this screen was opened. */
export const useScreenParams = <Name extends keyof AgentsRoutes>(_name: Name) =>
  useRoute<RouteProp<AgentsRoutes, Name>>().params as AgentsRoutes[Name]
