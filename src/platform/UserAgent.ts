import { Platform } from 'react-native'
import { BuildProfile } from './BuildProfile'
import { buildVersion } from './buildSettings'

/** How the app names itself to every service. */
export const UserAgent = `Dorvelle/${buildVersion} (${Platform.OS}; ${BuildProfile.current})`
