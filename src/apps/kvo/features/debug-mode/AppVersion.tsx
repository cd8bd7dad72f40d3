import { application } from '@platform/build/application'
import { Platform } from 'react-native'
import { Text } from '../../kit/text/Text'

export const AppVersion = () => (
  <>
    <Text>{`App Version: ${application.version}`}</Text>
    <Text>{`Device Info: android, ${Platform.Version}`}</Text>
  </>
)
