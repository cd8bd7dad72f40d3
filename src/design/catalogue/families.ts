import type { Examples } from './Examples'

declare const require: {
  context(folder: string, deep: boolean, filter: RegExp): { keys(): string[]; (key: string): { default: Examples } }
}

const files = require.context('..', true, /\.examples\.tsx$/)

export const families = files
  .keys()
  .map(key => files(key).default)
  .sort((one, other) => one.family.localeCompare(other.family))
