import { Application } from './Application'

export const getUserAgent = (): string =>
  `${Application.appName}/${Application.version}.${Application.build} Android/${Application.OS.version}`
