import type { LateStores } from '../Stores'

export const referenceStores: LateStores = {}
