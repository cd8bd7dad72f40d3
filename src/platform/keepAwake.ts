import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'

let count = 0

/** Keeps the screen on until the function is called that this gives: a phone that locks cuts off what it sends. */
export function keepAwake(): () => void {
  count += 1
  const tag = `work ${count}`
  const beginning = activateKeepAwakeAsync(tag).catch(() => undefined)
  return () => void beginning.then(() => deactivateKeepAwake(tag)).catch(() => undefined)
}
