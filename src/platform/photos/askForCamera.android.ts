import { PermissionsAndroid, type Rationale } from 'react-native'
import type { MediaAccess } from './PhoneLibrary'

/** Requests the camera permission. Android shows the rationale to agents who have refused before. */
export async function askForCamera(rationale: Rationale): Promise<MediaAccess> {
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, rationale)
  return answer === PermissionsAndroid.RESULTS.GRANTED ? 'granted' : 'denied'
}
