import { Application } from '../services/Application'

/** Prefix of the app's own links. */
export const APP_PREFIX = `${Application.deepLinkScheme}://app`

/** Removes the prefix from an app link, which leaves the name of a screen. */
export const filterPrefix = ({ inputString }: { inputString: string }): string =>
  inputString.replace(`${APP_PREFIX}/`, '')
