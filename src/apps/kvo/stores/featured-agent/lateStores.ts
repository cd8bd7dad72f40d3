import type { LateStores } from '../Stores'

export const featuredAgentStores: LateStores = {}
