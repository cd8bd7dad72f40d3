import { applicationId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application'
import { buildVersion } from './buildSettings'

/** The installed app, as reported by the phone. */
export const application = {
  id: applicationId ?? '',
  version: nativeApplicationVersion ?? buildVersion,
  build: nativeBuildVersion ?? '0'
}
