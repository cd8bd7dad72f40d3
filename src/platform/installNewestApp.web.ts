import { scriptUpdates } from './scriptUpdates'

/** A browser gets the newest app with the page. */
export const installNewestApp = (): Promise<unknown> => scriptUpdates.reload()
