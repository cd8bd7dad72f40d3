import { labels } from './en/labels'
import { lead } from './en/lead'

/** Texts of the lead details and of labels. */
export const en = { ...labels, ...lead }
