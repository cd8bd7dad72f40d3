import type { PressableSurfaceProps } from '../surface/SurfaceProps'

/**
 * Props of a loading button. Spread them last: `pointerEvents` doesn't stop a keyboard or a screen reader, and a second
 * press could pay twice.
 */
export const busyProps: PressableSurfaceProps = { onPress: undefined, onLongPress: undefined, 'aria-busy': true }
