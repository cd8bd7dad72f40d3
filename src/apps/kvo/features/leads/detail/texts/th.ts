import type { Translated } from '../../../../base/texts/Texts'
import type { en } from './en'
import { labels } from './th/labels'
import { lead } from './th/lead'

export const th: Translated<typeof en> = { ...labels, ...lead }
