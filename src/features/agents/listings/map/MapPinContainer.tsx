import { useVimble } from '@vimble/packages/agent-profile'
import type { ColorToken } from '@vimble/theme/tokenPaths'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { SvgMapPinBase } from './SvgMapPinBase'

interface MapPinContainerProps extends ViewProps {
  color: ColorToken
  height?: number
  width?: number
}

/** Body of a map pin, with its content above the tip. */
export function MapPinContainer({ color, height = 38, width = 38, style, children, ...rest }: MapPinContainerProps) {
  const vimble = useVimble()
  return (
    <View {...rest} style={[styles.pin, style]}>
      <View style={[styles.shadow, { height, width }]}>
        <SvgMapPinBase fill={vimble.color(color)} />
      </View>
      {children !== undefined && <View style={styles.content}>{children}</View>}
    </View>
  )
}

const styles = StyleSheet.create({
  pin: { alignSelf: 'flex-start' },
  // Not a box shadow, which would be rectangular instead of following the pin's shape.
  shadow: { filter: 'drop-shadow(0px 2px 3.84px rgba(0, 0, 0, 0.25))' },
  content: { ...StyleSheet.absoluteFill, bottom: 4, alignItems: 'center', justifyContent: 'center' }
})
