import type { LateScreens } from '../navigation/lateScreen'

export const listingsScreens = {} satisfies LateScreens
