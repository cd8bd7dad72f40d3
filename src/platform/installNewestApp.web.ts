import { scriptUpdates } from './scriptUpdates'

/** Browsers get the newest version by reloading the page. */
export const installNewestApp = (): Promise<unknown> => scriptUpdates.reload()
