import { Text } from '@vimble/packages/agent-profile'
import type { ViewProps } from 'react-native'
import { MapPinContainer } from './MapPinContainer'

interface MapPinProps extends Pick<ViewProps, 'onLayout'> {
  text: string
  isSelected?: boolean
}

/** Map pin for several listings. */
export function MapPin({ text, isSelected = false, onLayout }: MapPinProps) {
  const side = isSelected ? 52 : 32
  return (
    <MapPinContainer color="fill/brand/blue" width={side} height={side} onLayout={onLayout}>
      <Text typography={isSelected ? 'label/l' : 'label/s'} color="text/active/tertiary">
        {text}
      </Text>
    </MapPinContainer>
  )
}
