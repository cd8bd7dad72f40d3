import type { LateStores } from '../Stores'

export const verificationStores: LateStores = {}
