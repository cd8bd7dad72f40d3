import { labels } from './en/labels'
import { lead } from './en/lead'

/** The open lead, and the labels of leads. */
export const en = { ...labels, ...lead }
