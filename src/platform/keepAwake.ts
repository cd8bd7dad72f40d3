let count = 0

async function hold(tag: string) {
  // Loaded late, so that browsers only download it with the first upload.
  const { activateKeepAwakeAsync, deactivateKeepAwake } = await import('expo-keep-awake')
  await activateKeepAwakeAsync(tag)
  return () => deactivateKeepAwake(tag)
}

/** Keeps the screen on until the returned function is called. A phone that locks itself interrupts uploads. */
export function keepAwake(): () => void {
  count += 1
  const holding = hold(`work ${count}`).catch(() => undefined)
  return () => void holding.then(release => release?.()).catch(() => undefined)
}
