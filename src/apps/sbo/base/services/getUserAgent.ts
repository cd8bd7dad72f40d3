import { Application } from './Application'

/** Returns the user agent for requests to Sembrio's services. */
export const getUserAgent = (): string =>
  `${Application.appName}/${Application.version}.${Application.build} Android/${Application.OS.version}`
