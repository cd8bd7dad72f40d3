import { escapeRegExp } from '@core/texts/escapeRegExp'

/** Whether a path begins as told; "*" stands for any text. */
export function isMeant(pattern: string | undefined, path: string): boolean {
  if (!pattern) return true
  const texts = pattern.split('*').map(escapeRegExp)
  return new RegExp(`^${texts.join('.*')}`).test(path)
}
