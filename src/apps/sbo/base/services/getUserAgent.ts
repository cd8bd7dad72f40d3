import { Application } from './Application'

/** How the app names itself to Sembrio's services. */
export const getUserAgent = (): string =>
  `${Application.appName}/${Application.version}.${Application.build} Android/${Application.OS.version}`
