import type { LateScreens } from '../navigation/lateScreen'

export const areasScreens = {} satisfies LateScreens
