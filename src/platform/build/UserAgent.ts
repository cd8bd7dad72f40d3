import { Platform } from 'react-native'
import { BuildProfile } from './BuildProfile'
import { buildVersion } from './buildSettings'

export const UserAgent = `Dorvelle/${buildVersion} (${Platform.OS}; ${BuildProfile.current})`
