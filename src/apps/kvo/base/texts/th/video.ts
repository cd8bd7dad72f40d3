import type { video as en } from '../en/video'

export const video: typeof en = {}
