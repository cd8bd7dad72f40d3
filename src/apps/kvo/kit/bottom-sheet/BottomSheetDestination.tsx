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

/** Renders the bottom sheets that have this destination. */
export const BottomSheetDestination = Object.assign(Place, {
  displayName: 'BottomSheetDestination',
  destination: Destination
})
