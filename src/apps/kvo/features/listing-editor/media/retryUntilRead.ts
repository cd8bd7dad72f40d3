import type { EditorSession } from '../model/EditorSession'

const LONGEST_PAUSE_MS = 10_000

/** Retries `read` until it succeeds or the editor closes. Use it after a save that must not be sent again. */
export async function retryUntilRead<T>(session: EditorSession, read: () => Promise<T>): Promise<T | undefined> {
  for (let pause = 1000; !session.isClosed; pause = Math.min(2 * pause, LONGEST_PAUSE_MS)) {
    try {
      return await read()
    } catch {
      await Promise.race([session.end, new Promise(resolve => setTimeout(resolve, pause))])
    }
  }
  return undefined
}
