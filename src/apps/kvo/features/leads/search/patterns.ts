import { typedPattern } from '../../../kit/text/passages'

/** Matches the typed digits in a phone number, however it is grouped. */
export function createRegexPattern(typed: string): RegExp {
  if (!typed) return typedPattern('')
  return new RegExp(Array.from(typed, each => typedPattern(each).source).join('[\\s-]*'), 'gi')
}

export const createRegexEmail = (typed: string): RegExp => typedPattern(typed.trim())
