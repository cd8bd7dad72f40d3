import type { dates as en } from '../en/dates'

export const dates: typeof en = {}
