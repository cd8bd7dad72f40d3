import type { LateScreens } from '../navigation/lateScreen'

export const careerScreens = {} satisfies LateScreens
