import type { en } from './en'
import { common } from './th/common'
import { errors } from './th/errors'
import { shell } from './th/shell'

export const th: typeof en = { ...common, ...errors, ...shell }
