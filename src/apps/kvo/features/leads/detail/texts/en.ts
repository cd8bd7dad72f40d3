import { labels } from './en/labels'
import { lead } from './en/lead'

export const en = { ...labels, ...lead }
