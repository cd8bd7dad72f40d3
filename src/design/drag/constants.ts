import { Platform } from 'react-native'

const isAndroid = Platform.OS === 'android'

export const ANIMATION_DURATION = 200
/** Driven by the phone, old places would outlast the new order for a moment. */
export const USE_NATIVE_DRIVER = false
export const INITIAL_TRANSLATE_XY_VALUE = { x: 0, y: 0 }
export const INITIAL_SCALE_XY_VALUE = { x: 1, y: 1 }

/** The least time between two changes of the order shown. */
export const SWAP_PAUSE_MS = isAndroid ? 50 : 0
/** How near the top or the bottom of the screen a held item scrolls the page. */
export const EDGE = 120
export const SCROLL_STEP = 4
export const SCROLL_TICK_MS = isAndroid ? 10 : 16
