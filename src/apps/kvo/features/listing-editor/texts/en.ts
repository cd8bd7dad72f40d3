import { form } from './en/form'
import { location } from './en/location'
import { media } from './en/media'
import { rules } from './en/rules'
import { stack } from './en/stack'
import { summary } from './en/summary'

export const en = { ...stack, ...location, ...form, ...media, ...rules, ...summary }
