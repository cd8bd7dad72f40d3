import { form } from './th/form'
import { location } from './th/location'
import { media } from './th/media'
import { rules } from './th/rules'
import { stack } from './th/stack'
import { summary } from './th/summary'

export const th = { ...stack, ...location, ...form, ...media, ...rules, ...summary }
