import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useTheme } from '../theme'
import { Destination } from './Destination'
import { GatewayDestination } from './Gateway'

export function BottomSheetComponent({ children }: { children?: ReactNode }) {
  const { bottomSheet } = useTheme()
  return <View style={[bottomSheet.componentContainer, { pointerEvents: 'box-none' }]}>{children}</View>
}

interface BottomSheetDestinationProps {
  destination?: Destination
}

const Place = ({ destination = Destination.Home }: BottomSheetDestinationProps) => (
  <GatewayDestination name={destination} component={BottomSheetComponent} />
)

/** Portal host that renders all bottom sheets with the same `destination`. */
export const BottomSheetDestination = Object.assign(Place, {
  displayName: 'BottomSheetDestination',
  destination: Destination
})
