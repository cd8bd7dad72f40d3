import type { LateScreens } from '../navigation/lateScreen'

export const upgradeScreens = {} satisfies LateScreens
