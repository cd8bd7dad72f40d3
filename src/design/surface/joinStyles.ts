import type { PressableSurfaceProps } from './SurfaceProps'

type PressableStyle = PressableSurfaceProps['style']

/** Combines two styles, each of which may depend on the pressable's state. */
export function joinStyles(under: PressableStyle, over: PressableStyle): PressableStyle {
  if (typeof under !== 'function' && typeof over !== 'function') return [under, over]
  return state => [under, over].map(style => (typeof style === 'function' ? style(state) : style))
}
