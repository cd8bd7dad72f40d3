import { common } from './en/common'
import { errors } from './en/errors'
import { shell } from './en/shell'

/** Shared texts that the app needs from the first screen on. */
export const en = { ...common, ...errors, ...shell }
