import { common } from './en/common'
import { errors } from './en/errors'
import { shell } from './en/shell'

/** Texts that belong to no single feature, as far as the app needs them from the first screen on. */
export const en = { ...common, ...errors, ...shell }
