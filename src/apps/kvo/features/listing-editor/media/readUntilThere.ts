import type { Opening } from '../model/Opening'

const LONGEST_PAUSE_MS = 10_000

/** For what is stored already, and must not be sent again: repeats the reading until it succeeds or the editor closes. */
export async function readUntilThere<T>(opening: Opening, read: () => Promise<T>): Promise<T | undefined> {
  for (let pause = 1000; !opening.isOver; pause = Math.min(2 * pause, LONGEST_PAUSE_MS)) {
    try {
      return await read()
    } catch {
      await Promise.race([opening.end, new Promise(resolve => setTimeout(resolve, pause))])
    }
  }
  return undefined
}
