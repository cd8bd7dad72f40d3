import type { LateScreens } from '../navigation/lateScreen'

export const aboutScreens = {} satisfies LateScreens
