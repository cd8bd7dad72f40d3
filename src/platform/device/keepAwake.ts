let count = 0

async function activate(tag: string) {
  // Import the library on first use, so that browsers only download it with the first upload.
  const { activateKeepAwakeAsync, deactivateKeepAwake } = await import('expo-keep-awake')
  await activateKeepAwakeAsync(tag)
  return () => deactivateKeepAwake(tag)
}

/** Keeps the screen on until the returned function is called. A phone that locks itself interrupts uploads. */
export function keepAwake(): () => void {
  count += 1
  const activation = activate(`work ${count}`).catch(() => undefined)
  return () => void activation.then(release => release?.()).catch(() => undefined)
}
