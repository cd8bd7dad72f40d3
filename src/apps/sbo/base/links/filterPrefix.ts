import { Application } from '../services/Application'

/** How the app's own links begin. */
export const APP_PREFIX = `${Application.deepLinkScheme}://app`

/** The word by which a link of the app names a screen. */
export const filterPrefix = ({ inputString }: { inputString: string }): string =>
  inputString.replace(`${APP_PREFIX}/`, '')
