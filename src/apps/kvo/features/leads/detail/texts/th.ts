import type { en } from './en'
import { labels } from './th/labels'
import { lead } from './th/lead'

export const th: typeof en = { ...labels, ...lead }
