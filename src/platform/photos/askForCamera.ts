import { requestCameraPermissionsAsync } from 'expo-image-picker'
import type { Rationale } from 'react-native'
import type { MediaAccess } from './PhoneLibrary'

export const askForCamera = async (_rationale: Rationale): Promise<MediaAccess> =>
  (await requestCameraPermissionsAsync()).granted ? 'granted' : 'denied'
