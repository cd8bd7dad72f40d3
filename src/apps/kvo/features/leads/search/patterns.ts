import { typedPattern } from '../../../kit/text/passages'

/** Returns a pattern that finds the typed digits in a phone number, even with spaces or hyphens between them. */
export function createRegexPattern(typed: string): RegExp {
  if (!typed) return typedPattern('')
  return new RegExp(Array.from(typed, each => typedPattern(each).source).join('[\\s-]*'), 'gi')
}

export const createRegexEmail = (typed: string): RegExp => typedPattern(typed.trim())
