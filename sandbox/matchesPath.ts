import { escapeRegExp } from '@core/texts/escapeRegExp'

/** Returns whether a path starts with the pattern, in which "*" stands for any text. */
export function matchesPath(pattern: string | undefined, path: string): boolean {
  if (!pattern) return true
  const texts = pattern.split('*').map(escapeRegExp)
  return new RegExp(`^${texts.join('.*')}`).test(path)
}
