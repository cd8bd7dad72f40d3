import type { Examples } from './Examples'

declare const require: {
  context(folder: string, deep: boolean, filter: RegExp): ExampleFiles
}

/** Return type of the bundler's `require.context`. */
export interface ExampleFiles {
  keys(): string[]
  (key: string): { default: Examples }
}

export const familiesIn = (files: ExampleFiles) =>
  files
    .keys()
    .map(key => files(key).default)
    .sort((one, other) => one.family.localeCompare(other.family))

export const families = familiesIn(require.context('..', true, /\.examples\.tsx$/))
