import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import type { Theme } from './Theme'
import type { Vimble } from './Vimble'

type Style = ViewStyle | TextStyle | ImageStyle
type Plain = string | number | boolean | undefined

const withoutGaps = <S extends object>(style: S) =>
  Object.fromEntries(Object.entries(style).filter(([, value]) => value !== undefined)) as S

/**
 * Returns a memoised function that builds a style from a theme's tokens. Hundreds of equal views then share one style
 * object, which also stays the same between renders.
 */
export function themedStyle<S extends Style, A extends Plain[]>(make: (vimble: Vimble, ...args: A) => S) {
  const themes = new WeakMap<Theme, Map<string, S>>()

  return (vimble: Vimble, ...args: A): S => {
    let styles = themes.get(vimble.theme)
    if (!styles) {
      styles = new Map()
      themes.set(vimble.theme, styles)
    }
    const key = args.join('|')
    let style = styles.get(key)
    if (!style) {
      style = StyleSheet.create({ style: withoutGaps(make(vimble, ...args)) as Style }).style as S
      styles.set(key, style)
    }
    return style
  }
}
