let count = 0

async function hold(tag: string) {
  // Browsers fetch it with the first upload.
  const { activateKeepAwakeAsync, deactivateKeepAwake } = await import('expo-keep-awake')
  await activateKeepAwakeAsync(tag)
  return () => deactivateKeepAwake(tag)
}

/** Keeps the screen on until the function is called that this gives: a phone that locks cuts off what it sends. */
export function keepAwake(): () => void {
  count += 1
  const holding = hold(`work ${count}`).catch(() => undefined)
  return () => void holding.then(release => release?.()).catch(() => undefined)
}
