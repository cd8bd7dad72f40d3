import { scriptUpdates } from './scriptUpdates'

/** Browsers get the newest version by reloading the page. */
export const installUpdate = (): Promise<unknown> => scriptUpdates.reload()
