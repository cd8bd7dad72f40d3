import type { PressableSurfaceProps } from '../surface/SurfaceProps'

/**
 * Props that keep a loading button from being pressed again, because a second press could pay twice. Spread them last,
 * so that they override the button's handlers: `pointerEvents` wouldn't stop keyboards and screen readers.
 */
export const busyProps: PressableSurfaceProps = { onPress: undefined, onLongPress: undefined, 'aria-busy': true }
