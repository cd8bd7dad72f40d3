import type { ComponentType } from 'react'
import { Pressable, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import { themedStyle } from '../theme/themedStyle'
import type { ColorToken, ElevationToken, RadiusToken } from '../theme/tokenPaths'
import type { Vimble } from '../theme/Vimble'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { compactBoxShadow } from './compactBoxShadow'
import { usePressableState } from './pressableState'
import type { PressableSurfaceProps, SurfaceProps } from './SurfaceProps'

const surfaceStyles = StyleSheet.create({ surface: { overflow: 'hidden' } })

const radii = themedStyle(
  (
    { borderRadius }: Vimble,
    radius?: RadiusToken,
    topStartRadius?: RadiusToken,
    topEndRadius?: RadiusToken,
    bottomStartRadius?: RadiusToken,
    bottomEndRadius?: RadiusToken
  ): ViewStyle => ({
    borderRadius: borderRadius(radius),
    borderTopStartRadius: borderRadius(topStartRadius),
    borderTopEndRadius: borderRadius(topEndRadius),
    borderBottomStartRadius: borderRadius(bottomStartRadius),
    borderBottomEndRadius: borderRadius(bottomEndRadius)
  })
)

const surfaceStyle = themedStyle(
  (
    { color, elevation: shadow }: Vimble,
    backgroundColor?: ColorToken,
    elevation?: ElevationToken,
    borderColor: ColorToken = 'border/active/primary',
    borderWidth?: number,
    borderTopWidth?: number,
    borderBottomWidth?: number,
    borderStartWidth?: number,
    borderEndWidth?: number
  ): ViewStyle => ({
    backgroundColor: color(backgroundColor || (elevation && 'surface')),
    borderColor: color(borderColor),
    borderWidth,
    borderTopWidth,
    borderBottomWidth,
    borderStartWidth,
    borderEndWidth,
    ...compactBoxShadow(shadow(elevation))
  })
)

const overlay = themedStyle(
  ({ color }: Vimble, foregroundColor: ColorToken): ViewStyle => ({
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    borderWidth: 0,
    borderColor: 'transparent',
    pointerEvents: 'none',
    backgroundColor: color(foregroundColor)
  })
)

interface ForegroundProps {
  vimble: Vimble
  color: ColorToken
  style: ViewStyle
}

const Foreground = ({ vimble, color, style }: ForegroundProps) => <View style={[overlay(vimble, color), style]} />

/** Renders a platform view with the theme's colours, corners and shadows, which override `style`. */
function renderSurface(Host: ComponentType<ViewProps>, vimble: Vimble, props: SurfaceProps) {
  const {
    backgroundColor,
    foregroundColor,
    borderColor,
    borderWidth,
    borderTopWidth,
    borderBottomWidth,
    borderStartWidth,
    borderEndWidth,
    borderRadius,
    borderTopStartRadius,
    borderTopEndRadius,
    borderBottomStartRadius,
    borderBottomEndRadius,
    elevation,
    style,
    children,
    ...rest
  } = props

  const corners = radii(
    vimble,
    borderRadius,
    borderTopStartRadius,
    borderTopEndRadius,
    borderBottomStartRadius,
    borderBottomEndRadius
  )
  const colors = surfaceStyle(
    vimble,
    backgroundColor,
    elevation,
    borderColor,
    borderWidth,
    borderTopWidth,
    borderBottomWidth,
    borderStartWidth,
    borderEndWidth
  )
  return (
    <Host {...rest} style={[surfaceStyles.surface, style, colors, corners]}>
      {children}
      {foregroundColor ? <Foreground vimble={vimble} color={foregroundColor} style={corners} /> : null}
    </Host>
  )
}

export function createSurface(useVimble: () => Vimble) {
  const Surface = (props: SurfaceProps) => renderSurface(View, useVimble(), props)
  Surface.displayName = 'Surface'

  const SurfacePressable = (callerProps: PressableSurfaceProps) => {
    const { props } = usePressableState(callerProps)
    const role = props.accessibilityRole ? undefined : 'button'
    return renderSurface(Pressable as ComponentType<ViewProps>, useVimble(), { role, ...props } as SurfaceProps)
  }
  SurfacePressable.displayName = 'Surface.Pressable'

  return withStaticProperties(Surface, { Pressable: SurfacePressable })
}
