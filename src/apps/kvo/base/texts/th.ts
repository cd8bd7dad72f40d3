import type { en } from './en'
import type { Translated } from './Texts'
import { common } from './th/common'
import { errors } from './th/errors'
import { shell } from './th/shell'

export const th: Translated<typeof en> = { ...common, ...errors, ...shell }
