import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

const places =
  /^(margin|position$|top$|right$|bottom$|left$|start$|end$|inset|zIndex$|flex(Grow|Shrink|Basis)?$|alignSelf$|(min|max)?(Width|width|Height|height)$)/

/** Separates styles for a view's position and size from all other styles. Border radii are included in both. */
export function splitPlacement(style: StyleProp<ViewStyle>) {
  const placement: Record<string, unknown> = {}
  const rest: Record<string, unknown> = {}
  for (const [name, value] of Object.entries(StyleSheet.flatten(style) ?? {})) {
    if (places.test(name)) placement[name] = value
    else rest[name] = value
    if (/^border.*Radius$/.test(name)) placement[name] = value
  }
  return { placement: placement as ViewStyle, rest: rest as ViewStyle }
}
