import { Platform } from 'react-native'

const isAndroid = Platform.OS === 'android'

export const ANIMATION_DURATION = 200
/** With the native driver, the old positions would remain for a moment after the new order is rendered. */
export const USE_NATIVE_DRIVER = false
export const INITIAL_TRANSLATE_XY_VALUE = { x: 0, y: 0 }
export const INITIAL_SCALE_XY_VALUE = { x: 1, y: 1 }

/** Minimum time between two changes of the order during a drag. */
export const SWAP_PAUSE_MS = isAndroid ? 50 : 0
/** Distance from the screen's top and bottom within which a dragged item scrolls the page. */
export const EDGE = 120
export const SCROLL_STEP = 4
export const SCROLL_TICK_MS = isAndroid ? 10 : 16
