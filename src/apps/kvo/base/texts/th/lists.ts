import type { lists as en } from '../en/lists'

export const lists: typeof en = {}
