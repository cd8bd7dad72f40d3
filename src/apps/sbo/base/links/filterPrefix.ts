import { Application } from '../services/Application'

/** Prefix of the app's deep links. */
export const APP_PREFIX = `${Application.deepLinkScheme}://app`

/** Removes the app's prefix from a deep link, so that only the name of the screen remains. */
export const filterPrefix = ({ inputString }: { inputString: string }): string =>
  inputString.replace(`${APP_PREFIX}/`, '')
