import type { choice as en } from '../en/choice'

export const choice: typeof en = {}
