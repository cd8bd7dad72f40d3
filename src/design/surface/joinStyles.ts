import type { PressableSurfaceProps } from './SurfaceProps'

type PressableStyle = PressableSurfaceProps['style']

/** One style over another; either may depend on the state of the pressable. */
export function joinStyles(under: PressableStyle, over: PressableStyle): PressableStyle {
  if (typeof under !== 'function' && typeof over !== 'function') return [under, over]
  return state => [under, over].map(style => (typeof style === 'function' ? style(state) : style))
}
