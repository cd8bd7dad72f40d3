import type { PressableSurfaceProps } from '../surface/SurfaceProps'

/**
 * Given last to a button that is loading. Switching touches off does not stop a keyboard or a screen reader,
 * and a second press could pay twice.
 */
export const busyProps: PressableSurfaceProps = { onPress: undefined, onLongPress: undefined, 'aria-busy': true }
