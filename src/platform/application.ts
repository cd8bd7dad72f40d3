import { applicationId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application'
import { buildVersion } from './buildSettings'

/** The installed app, as the phone reports it. A browser reports nothing. */
export const application = {
  id: applicationId ?? '',
  version: nativeApplicationVersion ?? buildVersion,
  build: nativeBuildVersion ?? '0'
}
