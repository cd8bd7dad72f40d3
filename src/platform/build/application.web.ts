import { buildVersion } from './buildSettings'

/** Browsers have no installed app, and so no app ID or build number. */
export const application = { id: '', version: buildVersion, build: '0' }
