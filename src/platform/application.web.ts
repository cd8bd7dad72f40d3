import { buildVersion } from './buildSettings'

/** A browser has no installed app to ask. */
export const application = { id: '', version: buildVersion, build: '0' }
