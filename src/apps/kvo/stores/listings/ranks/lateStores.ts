import type { LateStores } from '../../Stores'

export const rankStores: LateStores = {}
